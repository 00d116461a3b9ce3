/*
 * Draws one row per star rating: the number of stars, a bar for its share of the total, and the
 * count. The order of `data` alone tells which rating a count belongs to, so an entry must stay in
 * the list even when its count is 0.
 */
import { Box } from '../../atoms/Box';
import { ProgressBar } from '../../atoms/ProgressBar';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';

interface Props {
  /** How many reviews gave each number of stars, the most stars first. */
  data: number[];
  /**
   * Divides each count; at 0 the bars stay empty, as 0 / 0 would give NaN.
   */
  total: number;
}

export const ChartHorizontalBars = ({ data, total }: Props) => (
  <Box gap="s4">
    {data.map((count, position) => {
      // With five entries position 0 stands for 5 stars and position 4 for 1.
      const stars = data.length - position;
      return (
        <Row
          key={stars}
          wide
          align="center"
          accessible
          accessibilityRole="image"
          accessibilityLabel={`${stars} / ${data.length}: ${count}`}
        >
          <Row w="s40" align="center">
            <Text fontSize="xs" m={0} style={{ fontVariant: ['tabular-nums'] }}>
              {stars}
            </Text>
            <Box w="s4" />
            <Svg name="star" />
          </Row>
          <Box flex={1}>
            <ProgressBar progress={total > 0 ? count / total : 0} size="medium" />
          </Box>
          <Box w="s40" align="flex-end">
            <Text fontSize="xs" m={0}>
              {count}
            </Text>
          </Box>
        </Row>
      );
    })}
  </Box>
);
