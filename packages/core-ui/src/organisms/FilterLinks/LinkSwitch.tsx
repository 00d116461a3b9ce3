import { Box } from '../../atoms/Box';
import { Switch } from '../../atoms/Switch';
import { Link } from '../../molecules/Link';

interface Props {
  title: string;
  selected: boolean;
  /** Gets the new position. */
  onPress: (isOn: boolean) => void;
  testID?: string;
}

/** A filter that is either on or off. */
export const LinkSwitch = ({ title, selected, onPress, testID }: Props) => (
  <Box bg="surface.light">
    <Link
      title={title}
      spacingX="s16"
      isSwitch
      accessoryRight={
        <Box mr={-6}>
          <Switch value={selected} onValueChange={onPress} accessible accessibilityLabel={title} testID={testID} />
        </Box>
      }
    />
  </Box>
);
