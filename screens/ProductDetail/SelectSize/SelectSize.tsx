import type { CustomizationDataFragment, LinkedProductDataFragment, ProductDataFragment } from 'core-api';

import type { ProductAvailability } from '../hooks/useAvailability';
import type { useProductDetail } from '../hooks/useProductDetail';

interface Props extends ProductAvailability, Pick<ReturnType<typeof useProductDetail>, 'analytics'> {
  product?: ProductDataFragment | null;
  customization?: CustomizationDataFragment | null;
  linkedProducts?: LinkedProductDataFragment[] | null;
}

export const SelectSize = (_: Props) => null;
