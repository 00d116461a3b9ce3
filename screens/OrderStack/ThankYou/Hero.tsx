import { byBrand } from 'core-config';
import { orderCheckAnimations, orderLoadingAnimations } from 'core-resources';
import { Box, createDynamicComponent, LottieBox } from 'core-ui';
import { useEffect, useState } from 'react';
import { useReducedMotion } from 'react-native-reanimated';

const TrovanaCheck = () => <LottieBox source={orderCheckAnimations.trovana} loop={false} resizeMode="contain" />;

const LumisseCheck = () => (
  <LottieBox
    source={orderCheckAnimations.lumisse}
    loop={false}
    resizeMode="contain"
    style={{ transform: [{ scale: 0.8 }] }}
  />
);

const Check = createDynamicComponent({ trovana: TrovanaCheck, lumisse: LumisseCheck });

interface Props {
  isLoading: boolean;
  isAnimationDone: boolean;
  setIsAnimationDone: (isDone: boolean) => void;
}

/** Drawings that play while the order loads, each to its end, and then the brand's check mark. */
export function Hero({ isLoading, isAnimationDone, setIsAnimationDone }: Props) {
  const [index, setIndex] = useState(() => Math.floor(Math.random() * orderLoadingAnimations.length));
  const [isBroken, setIsBroken] = useState(false);
  // Drawings that don't play have no end to wait for.
  const hasNoEnd = useReducedMotion() || isBroken;

  useEffect(() => {
    if (hasNoEnd && !isLoading) setIsAnimationDone(true);
  }, [hasNoEnd, isLoading, setIsAnimationDone]);

  const goOn = () => {
    if (hasNoEnd) return;
    if (isLoading) setIndex((last) => (last + 1) % orderLoadingAnimations.length);
    else setIsAnimationDone(true);
  };

  if (isAnimationDone) return <Check />;
  return (
    // The second brand waits before an empty area: the drawings only measure the time.
    <Box wide tall opacity={byBrand({ trovana: 1, lumisse: 0 })}>
      <LottieBox
        key={index}
        source={orderLoadingAnimations[index] ?? {}}
        loop={false}
        resizeMode="cover"
        onAnimationFinish={goOn}
        onAnimationFailure={() => setIsBroken(true)}
      />
    </Box>
  );
}
