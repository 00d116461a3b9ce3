import type { AddressDataFragment } from 'core-api';
import { useStackCart } from 'core-hooks';
import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { AddressInfo } from '../../molecules/AddressInfo';
import { testID } from '../../testID';

interface Props {
  address: AddressDataFragment;
  /** The heading, shown where a press leads back to the form. */
  action: ReactNode;
  showActions: boolean;
}

export function CardOptionAddress({ address, action, showActions }: Props) {
  const { goShippingInformation } = useStackCart();
  const info = (
    <Box px="s16" py="s20">
      <AddressInfo {...address} />
    </Box>
  );
  if (!showActions) return info;
  return (
    <PressableOpacity onPress={() => goShippingInformation()} testID={testID.order.selectedAddress}>
      {action}
      {info}
    </PressableOpacity>
  );
}
