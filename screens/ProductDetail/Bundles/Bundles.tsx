import type { useProductDetail } from '../hooks/useProductDetail';

type Props = Pick<ReturnType<typeof useProductDetail>, 'bundles'>;

export const Bundles = (_: Props) => null;
