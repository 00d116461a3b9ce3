import { findBrand } from '../data/catalogue';
import { markOf } from './marks';

/** A brand's mark on its own, in ink, with room around it. */
export const drawBrand = (id: string) =>
  findBrand(id) &&
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-32 -32 164 164" width="164" height="164"><path fill="#16161a" fill-rule="evenodd" d="${markOf(id)}"/></svg>`;
