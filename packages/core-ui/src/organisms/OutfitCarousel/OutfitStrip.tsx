import { Haptics } from 'core-services';
import { getColor, useTheme } from 'core-theme';
import { useRef, useState } from 'react';
import { interpolate } from 'react-native-reanimated';

import { Carousel, type CarouselRef } from '../../molecules/Carousel';
import { followStrip } from './followStrip';
import { OutfitCarouselItem } from './OutfitCarouselItem';
import { OutfitCarouselPreview, type ShownOutfit } from './OutfitCarouselPreview';
import { CENTER, ITEM_HEIGHT, ITEM_SIZE, PAGE_WIDTH } from './sizes';

function place(position: number) {
  'worklet';
  return {
    transform: [
      { translateX: interpolate(position, [-1, 0, 1], [CENTER - ITEM_SIZE, CENTER, CENTER + ITEM_SIZE]) },
      { scale: 1 - 0.1 * Math.abs(position) },
    ],
  };
}

/** One outfit large, and all of them in a strip that chooses it. */
export function OutfitStrip({ outfits }: { outfits: ShownOutfit[] }) {
  const theme = useTheme();
  const strip = useRef<CarouselRef>(null);
  const [step, setStep] = useState({ selected: 0, last: 0 });

  const follow = (position: number) => {
    const next = followStrip(step, position, outfits.length);
    if (!next) return;
    if (next.hasTick) Haptics.impactFeedbackLight();
    setStep(next);
  };

  return (
    <>
      <OutfitCarouselPreview outfit={outfits[step.selected]} />
      <Carousel
        ref={strip}
        data={outfits}
        keyExtractor={({ id }) => id}
        itemSize={ITEM_SIZE}
        loop
        snapMode="nearest"
        renderWindowSize={9}
        style={{ width: PAGE_WIDTH, height: ITEM_HEIGHT, backgroundColor: getColor(theme, 'backgroundLight') }}
        onConfigurePanGesture={(gesture) => {
          gesture.activeOffsetX([-10, 10]);
          gesture.config.touchAction = 'pan-y';
        }}
        onProgressChange={follow}
        itemAnimation={place}
        renderItem={({ item, index, relativeProgress }) => (
          <OutfitCarouselItem
            uri={item.uri}
            animationValue={relativeProgress}
            onPress={() => strip.current?.scrollTo({ index, animated: false })}
          />
        )}
      />
    </>
  );
}
