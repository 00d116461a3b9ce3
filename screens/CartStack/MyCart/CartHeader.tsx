import type { GiftThresholdDataFragment } from 'core-api';
import { Box, CartWarnings, Divider } from 'core-ui';
import type { ComponentProps } from 'react';

import { FreeShippingInfo } from './FreeShippingInfo';

interface Props {
  warnings: ComponentProps<typeof CartWarnings>['warnings'];
  freeShippingInfo?: GiftThresholdDataFragment[] | null;
  isEmpty: boolean;
}

/** What still blocks the order, and how far its gifts are. */
export function CartHeader({ warnings, freeShippingInfo, isEmpty }: Props) {
  if (isEmpty) return null;
  return (
    <Box bg="surface.light">
      <CartWarnings warnings={warnings} />
      {freeShippingInfo && (
        <>
          <FreeShippingInfo freeShippingInfo={freeShippingInfo} />
          <Divider />
        </>
      )}
    </Box>
  );
}
