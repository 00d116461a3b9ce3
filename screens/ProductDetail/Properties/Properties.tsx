import type { useProductDetail } from '../hooks/useProductDetail';

type Props = Pick<ReturnType<typeof useProductDetail>, 'properties'>;

export const Properties = (_: Props) => null;
