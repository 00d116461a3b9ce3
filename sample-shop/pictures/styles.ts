import type { Product } from '../data/types';

/** Models that do not have the usual look of their kind, by the place of their look among the kind's drawings. */
const STYLES: Record<string, number> = {
  // suede frames
  10103: 1,
  10104: 1,
  // nothing but one line
  10501: 2,
  // knitted runners
  10204: 1,
  10205: 1,
  10504: 1,
  // canvas
  10402: 1,
  12301: 1,
  12302: 1,
  12303: 1,
  // leather over the stairs
  10502: 1,
  10602: 1,
  // chukkas
  10703: 1,
};

/** All that a drawing needs to know of a product. */
export interface Look extends Pick<Product, 'kind' | 'colourway' | 'brandId'> {
  style: number;
  /** Made of a printed cloth. */
  isPrinted: boolean;
}

const PRINTED_BRAND = '115';

export const lookOf = ({ kind, colourway, brandId, lineId, materialId }: Product): Look => ({
  kind,
  colourway,
  brandId,
  style: STYLES[lineId] ?? 0,
  isPrinted: (brandId === PRINTED_BRAND && materialId === 'viscose') || colourway.name === 'Sunday Market',
});
