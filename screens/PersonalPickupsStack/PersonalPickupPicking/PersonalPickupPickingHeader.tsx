import { useSafeGoBack } from 'core-hooks';
import { ABox, Box, Ticker, TopNavigation } from 'core-ui';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { SIZE } from './size';

interface Props {
  scrollY: SharedValue<number>;
  /** Missing for an order that this phone knows nothing of. */
  timeLeft?: number;
}

/** Takes over the time once the wheel has gone under it. */
export function PersonalPickupPickingHeader({ scrollY, timeLeft }: Props) {
  const goBack = useSafeGoBack();
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), [0, SIZE + 35, SIZE + 36], [0, 0, 1], 'clamp'),
  }));
  return (
    <Box absolute top={0} left={0} right={0} zIndex="z10">
      <TopNavigation
        accessoryRight={<TopNavigation.Close onPress={goBack} />}
        surface={
          <ABox absolute inset={0} style={fade}>
            <TopNavigation.Surface divider />
          </ABox>
        }
        title={
          timeLeft === undefined ? undefined : (
            <ABox style={fade} aria-hidden>
              <Ticker timeLeft={timeLeft} fontSize="2xs" lineHeight="s18" hideHours />
            </ABox>
          )
        }
      />
    </Box>
  );
}
