import { useTranslation } from 'core-hooks';
import { Haptics } from 'core-services';
import { getColor, useTheme } from 'core-theme';
import { useRef, useState } from 'react';
import { interpolate } from 'react-native-reanimated';

import { Box } from '../../atoms/Box';
import { Carousel, type CarouselRef } from '../../molecules/Carousel';
import { followStrip } from './followStrip';
import { OutfitCarouselItem } from './OutfitCarouselItem';
import { OutfitCarouselPreview, type ShownOutfit } from './OutfitCarouselPreview';
import { CENTER, ITEM_HEIGHT, ITEM_SIZE, PAGE_WIDTH } from './sizes';

function placeThumbnail(position: number) {
  'worklet';
  return {
    transform: [
      { translateX: interpolate(position, [-1, 0, 1], [CENTER - ITEM_SIZE, CENTER, CENTER + ITEM_SIZE]) },
      { scale: 1 - 0.1 * Math.abs(position) },
    ],
  };
}

/** Readers of the screen move the strip by swiping up and down. */
const STEPS = [{ name: 'increment' }, { name: 'decrement' }];

/** One outfit large, and all of them in a strip that chooses it. */
export function OutfitStrip({ outfits }: { outfits: ShownOutfit[] }) {
  const { t } = useTranslation();
  const theme = useTheme();
  const strip = useRef<CarouselRef>(null);
  const [step, setStep] = useState({ selected: 0, last: 0 });

  const follow = (position: number) => {
    const next = followStrip(step, position, outfits.length);
    if (!next) return;
    if (next.hasTick) Haptics.impactFeedbackLight();
    setStep(next);
  };

  const place = `${step.selected + 1} / ${outfits.length}`;
  return (
    <>
      <OutfitCarouselPreview outfit={outfits[step.selected]} name={`${t('general.outfits')}, ${place}`} />
      <Box
        accessible
        accessibilityRole="adjustable"
        aria-label={t('general.outfits')}
        aria-valuenow={step.selected + 1}
        aria-valuemin={1}
        aria-valuemax={outfits.length}
        aria-valuetext={place}
        accessibilityActions={STEPS}
        onAccessibilityAction={({ nativeEvent }) =>
          nativeEvent.actionName === 'increment' ? strip.current?.next() : strip.current?.prev()
        }
      >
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
          itemAnimation={placeThumbnail}
          renderItem={({ item, index, relativeProgress }) => (
            <OutfitCarouselItem
              uri={item.uri}
              animationValue={relativeProgress}
              onPress={() => strip.current?.scrollTo({ index, animated: false })}
            />
          )}
        />
      </Box>
    </>
  );
}
