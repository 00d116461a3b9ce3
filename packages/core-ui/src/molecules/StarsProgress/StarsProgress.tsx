import { Row } from '../../atoms/Row';
import { StarIcon, type StarIconProps } from './StarIcon';

const STARS = 5;

interface Props {
  /** From 0 to 5. */
  rating: number;
  size?: StarIconProps['size'];
}

/** Stars, filled as far as the rating goes. */
export const StarsProgress = ({ rating, size = 'small' }: Props) => (
  <Row gap="s4" accessible accessibilityRole="image" accessibilityLabel={`${rating} / ${STARS}`}>
    {Array.from({ length: STARS }, (_, index) => (
      <StarIcon
        // biome-ignore lint/suspicious/noArrayIndexKey: a star is its place
        key={index}
        fillPercentage={Math.max(0, Math.min(100, (rating - index) * 100))}
        size={size}
      />
    ))}
  </Row>
);
