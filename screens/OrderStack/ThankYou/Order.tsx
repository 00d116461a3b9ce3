import { createCartCardProduct, createCartLineKey } from 'core-ui';
import { isNonNullable } from 'core-utils';
import { type ComponentProps, useEffect, useState } from 'react';
import Animated, { type SharedValue, useAnimatedScrollHandler, withTiming } from 'react-native-reanimated';

import { Footer } from './Footer';
import { Header } from './Header';
import { OrderItem } from './OrderItem';
import { SLIDE } from './useSlideAway';

interface Props extends Omit<ComponentProps<typeof Header>, 'isAnimationDone' | 'setIsAnimationDone'> {
  /** How far the bar at the bottom is below its place. */
  translateFooter: SharedValue<number>;
}

/** The confirmed order, under a picture that its details move up over. */
export function Order({ translateFooter, ...header }: Props) {
  const { order, error, isLoading, translateY } = header;
  const [isAnimationDone, setIsAnimationDone] = useState(false);
  const isBusy = isLoading || !isAnimationDone;

  useEffect(() => {
    if (!isBusy) translateFooter.set(withTiming(0, SLIDE));
  }, [isBusy, translateFooter]);

  const onScroll = useAnimatedScrollHandler(({ contentOffset, contentSize, layoutMeasurement }) => {
    // Bouncing at the end must not move the picture and the bar.
    const end = Math.max(0, contentSize.height - layoutMeasurement.height);
    translateY.set(Math.min(contentOffset.y, end));
  });

  return (
    <Animated.FlatList
      data={isBusy ? [] : (order?.items?.filter(isNonNullable) ?? [])}
      keyExtractor={createCartLineKey}
      renderItem={({ item }) => <OrderItem product={createCartCardProduct(item)} />}
      ListHeaderComponent={
        <Header {...header} isAnimationDone={isAnimationDone} setIsAnimationDone={setIsAnimationDone} />
      }
      ListFooterComponent={!isBusy && !error && order ? <Footer order={order} /> : null}
      onScroll={onScroll}
      // On a small phone a failure's way out lies below the edge.
      scrollEnabled={!isBusy}
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
    />
  );
}
