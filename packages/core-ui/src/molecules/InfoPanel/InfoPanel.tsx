import { duration, spacing } from 'core-theme';
import { useEffect } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { GlyphIcon } from '../../atoms/GlyphIcon';
import { Text } from '../../atoms/Text';
import { useTransitionEndState } from '../TransitionEnd';

interface Props {
  title: string;
  subtitle?: string;
}

const fade = { duration: duration.d350, easing: Easing.inOut(Easing.ease) };

/** Tells of a success. Its sign pops up once the screen has opened, and the words follow. */
export function InfoPanel({ title, subtitle }: Props) {
  const hasOpened = useTransitionEndState();
  const iconOpacity = useSharedValue(0);
  const iconScale = useSharedValue(1);
  const textOpacity = useSharedValue(0);

  useEffect(() => {
    if (!hasOpened) return;
    iconOpacity.set(withTiming(1, fade));
    iconScale.set(withDelay(duration.d300, withSequence(withSpring(1.2), withSpring(1))));
    // Not tied to the end of the sign's own fade: the words must come whatever happens to that.
    textOpacity.set(withDelay(duration.d350, withTiming(1, fade)));
  }, [hasOpened, iconOpacity, iconScale, textOpacity]);

  const icon = useAnimatedStyle(() => ({ opacity: iconOpacity.get(), transform: [{ scale: iconScale.get() }] }));
  const text = useAnimatedStyle(() => ({ opacity: textOpacity.get() }));

  return (
    <Box align="center">
      <ABox style={icon}>
        <GlyphIcon name="checkmark-circle-outline" size={spacing.s80} color="status.success" />
      </ABox>
      <ABox pt="s36" style={text}>
        <Text fontSize="md" fontWeight="heavy" textAlign="center" textTransform="uppercase" m={0}>
          {title}
        </Text>
        {subtitle ? (
          <Text fontWeight="medium" color="textBody" textAlign="center" m={0} pt="s16" px="s32">
            {subtitle}
          </Text>
        ) : null}
      </ABox>
    </Box>
  );
}
