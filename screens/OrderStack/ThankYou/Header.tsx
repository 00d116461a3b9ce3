import type { ThankYouQuery } from 'core-api';
import { useNavigationFooterHeight, useTranslation } from 'core-hooks';
import { ABox, Box, Center, Divider, InfoPanelError, Stagger } from 'core-ui';
import { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Heading } from './Heading';
import { Hero } from './Hero';
import { HERO_IMAGE_HEIGHT } from './heroHeight';
import { OrderDelivery } from './OrderDelivery';
import { OrderInfo } from './OrderInfo';
import { Skeleton } from './Skeleton';
import { TrovanaClub } from './TrovanaClub';

const FIXED_TOP_RANGE = [-HERO_IMAGE_HEIGHT, HERO_IMAGE_HEIGHT];

export type Confirmation = Pick<NonNullable<ThankYouQuery['thankYou']>, 'order' | 'email' | 'rewardVoucher'>;

function Details({ order, email, rewardVoucher }: Confirmation) {
  const { t } = useTranslation();
  return (
    <Stagger>
      {order?.id && email ? <OrderInfo orderId={order.id} email={email} /> : null}
      {order?.carrier && (
        <>
          <Divider />
          <OrderDelivery
            carrier={order.carrier}
            deliveryAddress={order.deliveryAddress}
            pickupPoint={order.pickupPoint}
          />
        </>
      )}
      {rewardVoucher?.amount && rewardVoucher.currency ? (
        <>
          <Divider />
          <TrovanaClub amount={rewardVoucher.amount} currency={rewardVoucher.currency} />
        </>
      ) : null}
      <Box>
        <Divider />
        <Heading px="s16" pt="s20" pb="s8" accessibilityRole="header">
          {t('general.yourOrder')}
        </Heading>
      </Box>
    </Stagger>
  );
}

interface Props extends Confirmation {
  /** The order's number, where it is certain without an answer that there is an order. */
  placedId?: string;
  /** How far the list is scrolled. */
  translateY: SharedValue<number>;
  isLoading: boolean;
  error: unknown;
  /** Missing where the order can't be asked for. */
  onRefresh?: () => void;
  isAnimationDone: boolean;
  setIsAnimationDone: (isDone: boolean) => void;
}

/** The picture that stands still while the list moves up over it, and what there is to know about the order. */
export function Header({
  placedId,
  translateY,
  isLoading,
  error,
  onRefresh,
  isAnimationDone,
  setIsAnimationDone,
  ...order
}: Props) {
  const { top } = useSafeAreaInsets();
  const { size } = useNavigationFooterHeight('small');
  const isBusy = isLoading || !isAnimationDone;
  // The first attempt ends before the animation does, so what loads after that has failed before.
  const hasFailed = Boolean(error) || (isLoading && isAnimationDone);
  const standStill = useAnimatedStyle(() => ({
    transform: [
      { translateY: interpolate(translateY.get(), FIXED_TOP_RANGE, FIXED_TOP_RANGE, Extrapolation.CLAMP) },
      { scale: 1.05 },
    ],
  }));
  return (
    <Box>
      <ABox wide h={HERO_IMAGE_HEIGHT} pt={top} style={standStill}>
        <Center flex={1}>
          <Hero isLoading={isLoading} isAnimationDone={isAnimationDone} setIsAnimationDone={setIsAnimationDone} />
        </Center>
      </ABox>
      <Box wide bg="background">
        <Divider />
        {hasFailed && placedId ? <OrderInfo orderId={placedId} /> : null}
        {error ? (
          <Box pb={size}>
            <InfoPanelError hideLogo error={error} onPress={onRefresh} />
          </Box>
        ) : null}
        {isBusy && <Skeleton />}
        {!isBusy && !error && <Details {...order} />}
      </Box>
    </Box>
  );
}
