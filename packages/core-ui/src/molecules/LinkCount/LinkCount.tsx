import { Box } from '../../atoms/Box';
import { Counter } from '../../atoms/Counter';
import { Svg } from '../../atoms/Svg';
import { Link } from '../Link';

interface Props {
  title: string;
  /** How many of the values behind it are chosen. */
  count?: number;
  onPress: () => void;
  testID?: string;
}

/** Leads to values to choose from. */
export const LinkCount = ({ count = 0, ...link }: Props) => (
  <Box bg="surface.light">
    <Link spacingX="s16" pressable="color" accessoryRight={<Svg name="arrow-right" color="textSecondary" />} {...link}>
      {count > 0 && (
        <Box ml="s8" mb="s2">
          <Counter count={count} />
        </Box>
      )}
    </Link>
  </Box>
);
