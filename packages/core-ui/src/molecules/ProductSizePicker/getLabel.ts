import type { ProductSize } from 'core-hooks';

/** "EU 42" where sizes of several systems stand beside each other, else "42". */
export const getLabel = ({ name, value }: ProductSize, showFullName: boolean) =>
  showFullName && name ? `${name} ${value}` : value;
