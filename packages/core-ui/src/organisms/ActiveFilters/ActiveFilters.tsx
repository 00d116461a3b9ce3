import { usePrevious, useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { duration, spacing } from 'core-theme';
import { type ReactNode, useEffect } from 'react';
import Animated, {
  FadeOut,
  LinearTransition,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { ActiveFiltersItem } from './ActiveFiltersItem';
import { ActiveFiltersReset } from './ActiveFiltersReset';
import { type ActiveFilterItems, extractor } from './chips';

const HEIGHT = 88;

const move = LinearTransition.springify().damping(100).mass(1).stiffness(200).overshootClamping(1).energyThreshold(0.1);

const rowStyle = { gap: spacing.s10, paddingHorizontal: spacing.s16 };

/** Opens with the first chip and closes after the last one. */
function useOpening(isOpen: boolean) {
  const height = useSharedValue(isOpen ? HEIGHT : 0);
  const opacity = useSharedValue(isOpen ? 1 : 0);
  useEffect(() => {
    if (isOpen) {
      height.set(withTiming(HEIGHT, { duration: duration.d300 }));
      opacity.set(withDelay(duration.d300, withTiming(1, { duration: duration.d200 })));
    } else {
      opacity.set(withTiming(0, { duration: duration.d200 }));
      height.set(withDelay(duration.d200, withTiming(0)));
    }
  }, [isOpen, height, opacity]);
  return useAnimatedStyle(() => ({ height: height.get(), opacity: opacity.get() }));
}

/** Fades in if it joins others. By an `entering` animation, browsers can show it before it begins. */
function Chip({ isJoining, children }: { isJoining: boolean; children: ReactNode }) {
  const opacity = useSharedValue(isJoining ? 0 : 1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => opacity.set(withTiming(1)), [opacity]);
  return (
    <ABox exiting={FadeOut}>
      <ABox style={fade}>{children}</ABox>
    </ABox>
  );
}

/** The filters in force, each to be taken out by a tap. */
export function ActiveFilters({ data, stack }: { data: ActiveFilterItems; stack: StackName }) {
  const { t } = useTranslation();
  const isOpen = data.length > 0;
  const opening = useOpening(isOpen);
  const wasDrawn = usePrevious(true) ?? false;
  return (
    <ABox overflow="hidden" aria-hidden={!isOpen} pointerEvents={isOpen ? 'auto' : 'none'} style={opening}>
      <Row h="s40" px="s16" align="center" justify="space-between">
        <Text fontWeight="heavy">{t('screens.filters.filterBy')}</Text>
        <ActiveFiltersReset data={data} stack={stack} />
      </Row>
      <Animated.FlatList
        horizontal
        data={data}
        keyExtractor={extractor}
        renderItem={({ item }) => (
          <Chip isJoining={wasDrawn}>
            <ActiveFiltersItem item={item} data={data} stack={stack} />
          </Chip>
        )}
        itemLayoutAnimation={move}
        skipEnteringExitingAnimations
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={rowStyle}
      />
      <Box flex={1} />
      <Divider />
    </ABox>
  );
}
