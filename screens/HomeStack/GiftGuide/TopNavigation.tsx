import { useSafeGoBack } from 'core-hooks';
import { ABox, TopNavigation as Bar, Box, Divider, StatusBar, Text } from 'core-ui';
import { useState } from 'react';
import { interpolate, type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { FADE } from './sizes';

interface Props {
  translateY: SharedValue<number>;
  title?: string | null;
}

function Surface({ translateY }: Props) {
  const [isDark, setIsDark] = useState(true);
  useAnimatedReaction(
    () => Math.sign(translateY.get() - FADE),
    (side, last) => {
      if (side !== 0 && side !== last) scheduleOnRN(setIsDark, side < 0);
    },
  );
  const fade = useAnimatedStyle(() => ({ opacity: interpolate(translateY.get(), [0, FADE], [0, 1], 'clamp') }));
  return (
    <>
      <StatusBar isDarkAtTop={isDark} />
      <ABox absolute inset={0} pointerEvents="none" style={fade}>
        <Bar.Surface divider />
      </ABox>
    </>
  );
}

/** Comes late: only once the hero's own title has almost gone. */
const useLateFade = (translateY: SharedValue<number>) =>
  useAnimatedStyle(() => ({ opacity: interpolate(translateY.get(), [FADE / 2, FADE], [0, 1], 'clamp') }));

function Title({ translateY, title }: Props) {
  return (
    <ABox px="s50" style={useLateFade(translateY)}>
      <Text fontWeight="heavy" textAlign="center" numberOfLines={1}>
        {title}
      </Text>
    </ABox>
  );
}

/** Apple's phones let nobody press what is fainter than a hundredth. */
const FAINTEST = 0.02;

/** The dark arrow is the button, hardly there until it takes over from the white one. */
function BackArrow({ translateY }: Props) {
  const goBack = useSafeGoBack();
  const dark = useAnimatedStyle(() => ({
    opacity: interpolate(translateY.get(), [FADE / 2, FADE], [FAINTEST, 1], 'clamp'),
  }));
  const light = useAnimatedStyle(() => ({
    opacity: interpolate(translateY.get(), [FADE / 2, FADE], [1, 0], 'clamp'),
  }));
  return (
    <>
      <ABox style={light} aria-hidden pointerEvents="none">
        <Bar.BackArrow color="singletons.white" />
      </ABox>
      <ABox absolute inset={0} justify="center" style={dark}>
        <Bar.BackArrow onPress={goBack} />
      </ABox>
    </>
  );
}

export const TopNavigation = (props: Props) => (
  <Box absolute top={0} left={0} right={0} zIndex="z100">
    <Bar accessoryLeft={<BackArrow {...props} />} title={<Title {...props} />} surface={<Surface {...props} />} />
    <ABox style={useLateFade(props.translateY)}>
      <Divider />
    </ABox>
  </Box>
);
