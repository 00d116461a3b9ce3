import { headingCase } from 'core-theme';
import { Row, StarsProgress, Text } from 'core-ui';

interface Props {
  title: string;
  total: number;
  /** In stars. */
  rating: number;
}

/** How many have rated a product, and how well. */
export const RatingsTitle = ({ title, total, rating }: Props) => (
  <Row wide align="center" justify="space-between" gap="s8">
    <Text flexShrink={1} fontSize="sm" fontWeight="heavy" textTransform={headingCase} accessibilityRole="header" m={0}>
      {title}{' '}
      <Text fontSize="sm" color="textBody" m={0}>
        ({total})
      </Text>
    </Text>
    <Row align="center" gap="s8">
      <StarsProgress rating={rating} size="medium" />
      <Text fontSize="sm" m={0} aria-hidden>
        {rating}
      </Text>
    </Row>
  </Row>
);
