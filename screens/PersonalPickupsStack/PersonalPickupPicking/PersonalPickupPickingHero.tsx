import { useTopNavigationHeight } from 'core-hooks';
import type { PersonalPickupRecord } from 'core-stores';
import { ABox, ProgressWheel, usePickupProgress } from 'core-ui';
import { clamp, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface Props extends Pick<PersonalPickupRecord, 'duration' | 'timeLeft'> {
  scrollY: SharedValue<number>;
  size: number;
}

/** Stays where it is while the content scrolls over it. */
export function PersonalPickupPickingHero({ scrollY, size, duration, timeLeft }: Props) {
  const { height } = useTopNavigationHeight(true);
  const progress = usePickupProgress({ timeLeft, duration });
  const stay = useAnimatedStyle(() => ({
    transform: [{ translateY: clamp(scrollY.get(), -size, size + height) }],
  }));
  return (
    <ABox align="center" pb="s36" style={[{ paddingTop: height }, stay]}>
      <ProgressWheel size={size} progress={progress} timeLeft={timeLeft} hideHours />
    </ABox>
  );
}
