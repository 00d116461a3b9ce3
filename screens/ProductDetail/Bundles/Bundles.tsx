/*
 * Lists the product's bundles as rows that unfold one by one, and renders nothing for an empty
 * list, so no padding is left behind.
 */
import { Box } from 'core-ui';

import type { useProductDetail } from '../hooks/useProductDetail';
import { Bundle } from './Bundle';

type Props = Pick<ReturnType<typeof useProductDetail>, 'bundles'>;

/** What is cheaper together. */
export const Bundles = ({ bundles }: Props) =>
  bundles.length > 0 ? (
    <Box px="s16" pt="s16" gap="s8">
      {bundles.map(({ id, longName, description }) => (
        <Bundle key={String(id)} longName={String(longName)} description={String(description)} />
      ))}
    </Box>
  ) : null;
