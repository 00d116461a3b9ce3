import { type Brand, byBrand } from 'core-config';
import type { ComponentType } from 'react';

/** Where the brands differ by more than a detail, each has a component of its own: this is the running brand's. */
export const createDynamicComponent = <Props>(variants: Record<Brand, ComponentType<Props>>) => byBrand(variants);
