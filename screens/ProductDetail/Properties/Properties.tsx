import { Box } from 'core-ui';
import { compositionKey } from 'core-utils';

import type { useProductDetail } from '../hooks/useProductDetail';
import { ProductAccordion } from './ProductAccordion';

type Props = Pick<ReturnType<typeof useProductDetail>, 'properties'>;

/** What there is to know of the product, folded away until somebody asks. */
export const Properties = ({ properties }: Props) => (
  <Box wide>
    {properties.map((group, index) => (
      <ProductAccordion key={compositionKey(group.name, index)} {...group} index={index} />
    ))}
  </Box>
);
