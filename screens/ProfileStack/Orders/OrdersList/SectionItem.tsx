import type { OrderListItemDataFragment } from 'core-api';
import { useStackProfile } from 'core-hooks';
import { Box, OrderState, OrderStepper, PersonalPickupGradient, PressableColor, ProductImagesRow, Svg } from 'core-ui';
import { isString } from 'core-utils';

import { logClick } from '../../logClick';
import { PickUpButton } from '../PickUpButton';
import { useOrderPickup } from '../useOrderPickup';

interface Props extends OrderListItemDataFragment {
  /** Active orders show how far they are. */
  showState: boolean;
}

export function SectionItem({ showState, ...order }: Props) {
  const { id, createdAt, totalPrice, state, products, readyForPickupAtStore } = order;
  const { goOrdersDetail } = useStackProfile();
  const { canPickUp, isOnTheWay } = useOrderPickup(order);

  const open = () => {
    logClick({ activity: 'order_detail', area: 'orders' });
    if (id) goOrdersDetail({ orderId: id });
  };

  return (
    <Box bg="background">
      <PersonalPickupGradient isActive={isOnTheWay} />
      <PressableColor onPress={open}>
        {showState && state && (
          <Box pt="s16">
            <OrderStepper key={id} state={state} />
          </Box>
        )}
        <Box py="s16" pl="s16" pr="s48">
          <OrderState
            state={state?.title}
            type={state?.type}
            createdAt={createdAt}
            amount={totalPrice?.amount}
            currency={totalPrice?.currency}
            id={id}
            hideState={showState}
          />
          <ProductImagesRow images={products?.map(({ image }) => image).filter(isString) ?? []} />
        </Box>
        <Box absolute top={0} bottom={0} right="s16" justify="center">
          <Svg name="arrow-right" />
        </Box>
      </PressableColor>
      {canPickUp && (
        <Box px="s36" pb="s16">
          <PickUpButton orderId={id} readyForPickupAtStore={readyForPickupAtStore} />
        </Box>
      )}
    </Box>
  );
}
