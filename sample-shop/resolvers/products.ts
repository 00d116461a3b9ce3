import type { ProductStockAvailabilityDataFragment } from 'core-api';

import type { Context } from '../context';
import { categories, findProduct } from '../data/catalogue';
import { type SizeType, savableSizes } from '../data/sizes';
import type { Product } from '../data/types';
import { categoryPicture } from '../pictures/addresses';
import { productDetailRecord, sizeGuideRecord } from '../records/productDetail';
import { piecesLeft } from '../world/stock';
import type { Resolvers } from './index';

/** What is no longer sold has no record, as with releases and outfits. */
function answerOf<Answer>(context: Context, id: string, create: (context: Context, product: Product) => Answer) {
  const product = findProduct(id);
  return product?.houses.includes(context.house) ? create(context, product) : null;
}

function availabilityOf({ world }: Context, { variants }: Product): ProductStockAvailabilityDataFragment {
  const records = variants.map((variant) => {
    const online = piecesLeft(world, variant);
    return {
      id: variant.id,
      ean: variant.ean,
      sizeId: variant.sizeId,
      sizes: variant.sizes,
      delay: variant.isDelayed,
      sources: [variant.isDelayed ? 'STOCK_EXTERNAL' : 'STOCK_INTERNAL'],
      quantity: { online, total: online + variant.total - variant.online },
    };
  });
  return { quantity: records.reduce((sum, { quantity }) => sum + quantity.online, 0), variants: records };
}

/** The shelf whose drawing stands for a size type. */
const SIZE_SHELVES: Partial<Record<SizeType, string>> = {
  footwear: 'all/sneakers',
  apparel: 'all/tshirts',
  bottom: 'all/trousers',
  kids: 'kids/hoodies',
  cap: 'all/headwear',
  sock: 'all/socks',
};

export const products: Resolvers = {
  Products: {
    detail: (_, { id }: { id: string }, context) => answerOf(context, id, productDetailRecord),
    availability: (_, { id }: { id: string }, context) => answerOf(context, id, availabilityOf),
    sizeGuide: (_, { productId }: { productId: string }, context) => answerOf(context, productId, sizeGuideRecord),
    sizes: (_, __, { origin, say }) =>
      savableSizes.map(({ id, title, groups }) => {
        const shelf = categories.find(({ slug }) => slug === SIZE_SHELVES[id]);
        return { id, title: say(title), groups, image: shelf ? `${origin}${categoryPicture(shelf.id)}` : null };
      }),
  },
};
