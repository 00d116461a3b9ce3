/*
 * Shows three rings and two bar charts. Two rings share one progress value that runs up to 0.57,
 * one of them with text in place of the percentage; the third stays at 0. The second chart covers
 * the case of no reviews at all.
 */
import { byBrand } from 'core-config';
import { useEffect } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { ChartHorizontalBars } from '../ChartHorizontalBars';
import { CircularProgress } from './CircularProgress';

export default function Progress() {
  const progress = useSharedValue(0);
  const none = useSharedValue(0);
  // The animation starts after mounting, so the rings are first drawn empty.
  useEffect(() => progress.set(withTiming(0.57, { duration: 800 })), [progress]);
  return (
    <>
      <Row gap="s16" bg={byBrand({ trovana: 'primary.base', lumisse: 'surface.lightX' })} p="s16">
        <CircularProgress size={140} progress={progress} />
        <CircularProgress size={90} strokeWidth={8} progress={progress}>
          <Text m={0} color="status.success">
            VIP
          </Text>
        </CircularProgress>
        <CircularProgress size={60} strokeWidth={6} fontSize="xs" progress={none} />
      </Row>
      <ChartHorizontalBars data={[128, 40, 12, 0, 3]} total={183} />
      <ChartHorizontalBars data={[0]} total={0} />
    </>
  );
}
