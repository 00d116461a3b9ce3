import { Children, type ReactNode } from 'react';
import Animated, { type ComplexAnimationBuilder, FadeIn } from 'react-native-reanimated';

interface Props {
  /** When the first child comes, and the time from each one to the next, in ms. */
  initialEnteringDelay?: number;
  stagger?: number;
  /** How long each child takes to come in. */
  duration?: number;
  entering?: typeof ComplexAnimationBuilder | typeof FadeIn;
  children?: ReactNode;
}

/** Its children enter one after another. */
export const Stagger = ({
  initialEnteringDelay = 0,
  stagger = 100,
  duration = 350,
  entering = FadeIn,
  children,
}: Props) =>
  Children.toArray(children).map((child, index) => (
    <Animated.View
      // biome-ignore lint/suspicious/noArrayIndexKey: a child's place in the sequence is what it is known by
      key={index}
      entering={entering.delay(initialEnteringDelay + index * stagger).duration(duration)}
    >
      {child}
    </Animated.View>
  ));
