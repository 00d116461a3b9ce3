import type { TrendingProductDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { Row, Svg, Text } from 'core-ui';

type Props = Pick<TrendingProductDataFragment, 'streakDays' | 'previousPosition'>;

/** How a product moves in the chart. The shop's two figures are made to be compared with each other. */
export function TrendingPlaceItemStreak({ streakDays, previousPosition }: Props) {
  const { t } = useTranslation();
  if (!previousPosition) {
    return (
      <Text fontSize="2xs" fontWeight="heavy">
        {t('general.new')}
      </Text>
    );
  }
  if (previousPosition === streakDays) return <Text fontSize="lg">-</Text>;
  const isRising = previousPosition < (streakDays ?? 0);
  const color = isRising ? 'status.success' : 'status.error';
  return (
    <Row align="center" gap="s4">
      <Svg name={isRising ? 'arrow-top' : 'arrow-down'} color={color} />
      <Text fontWeight="heavy" color={color}>
        {streakDays}
      </Text>
    </Row>
  );
}
