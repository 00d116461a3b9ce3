import type { PromoStripeDataFragment } from 'core-api';
import { Config } from 'core-config';
import { useDeepLinkNavigation } from 'core-hooks';
import { useCampaignsStore } from 'core-stores';
import { ABox, Stripe } from 'core-ui';
import { Logger } from 'core-utils';
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { rememberClosedStripe } from './closedStripe';

/** The slide, and the time in which nobody can have aimed at what has just arrived. */
const UNNOTICED = 800;

interface Props {
  data: PromoStripeDataFragment;
  showInfoStripes: boolean;
  isExcluded: boolean;
  /** The tab bar's: the stripe hides behind it. */
  height: number;
}

export function InfoStripe({ data, showInfoStripes, isExcluded, height }: Props) {
  const follow = useDeepLinkNavigation();
  const setSeen = useCampaignsStore.use.setPromoStripeAsSeen();
  const offset = useSharedValue(height);
  const [isNoticed, setIsNoticed] = useState(false);
  const isShown = showInfoStripes && !isExcluded;
  const { id, text, button } = data;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a newly chosen stripe slides up as well
  useEffect(() => {
    offset.set(withTiming(isShown ? 0 : height));
    const timer = setTimeout(() => setIsNoticed(isShown), UNNOTICED);
    return () => {
      clearTimeout(timer);
      setIsNoticed(false);
    };
  }, [offset, isShown, height, id]);
  const slide = useAnimatedStyle(() => ({
    display: offset.get() >= height ? 'none' : 'flex',
    transform: [{ translateY: offset.get() }],
  }));

  const slideAway = (then?: () => void) => {
    const finish = () => {
      then?.();
      setSeen(id ?? undefined);
      if (id) rememberClosedStripe(id);
    };
    offset.set(
      withTiming(height, undefined, (isFinished) => {
        if (isFinished) scheduleOnRN(finish);
      }),
    );
  };
  const press = () => {
    if (button?.action) slideAway(follow(button.action));
    else Logger.sentry.captureMessage('No action for promo stripe');
  };

  if (Config.IS_E2E || !showInfoStripes) return null;
  return (
    // A press on the button that it slides over is meant for that button.
    <ABox style={slide} pointerEvents={isNoticed ? 'auto' : 'none'}>
      <Stripe title={text ?? ''} onPressAction={press} onClose={() => slideAway()} />
    </ABox>
  );
}
