import type { ProductPropertyGroupDataFragment } from 'core-api';

export type Property = NonNullable<ProductPropertyGroupDataFragment['properties']>[number];
