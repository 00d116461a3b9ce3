/*
 * Draws a link with a heart on its left and announces it as a checkbox. The parent owns
 * `isActive`, which sets the checked state, the heart's colour and its fill rule together. A press
 * only calls `onPress`, so the heart changes once the parent passes a new value.
 */
import { Box } from '../../atoms/Box';
import { Svg } from '../../atoms/Svg';
import { Link } from '../Link';

interface Props {
  title: string;
  isActive: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

/** A value that can be saved with the account. */
export const LinkHeart = ({ title, isActive, isDisabled, onPress }: Props) => (
  <Link
    title={title}
    justify="flex-start"
    spacingX="s16"
    pressable="color"
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isActive }}
    isDisabled={isDisabled}
    onPress={onPress}
    accessoryLeft={
      <Box pr="s10">
        <Svg
          name="hearth-small"
          color={isActive ? 'status.error' : 'primary.base'}
          fillRule={isActive ? 'nonzero' : 'evenodd'}
        />
      </Box>
    }
  />
);
