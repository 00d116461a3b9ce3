import {
  OutfitsByMainProductDocument,
  type OutfitsByMainProductQuery,
  OutfitsFitProductDocument,
  type OutfitsFitProductQuery,
  ProductDetailDocument,
  type ProductDetailQuery,
} from 'core-api';

import { ask } from '../ask';
import { outfitsFor, productsFor } from '../shelves';

test.each(['trovana', 'lumisse'] as const)('%s has something to wear with every product', async (house) => {
  const mains = outfitsFor(house).map(({ pieces }) => pieces[0]?.productId ?? '');
  for (const id of [
    ...mains.slice(0, 5),
    ...productsFor(house)
      .slice(0, 20)
      .map((product) => product.id),
  ]) {
    const { products } = await ask<ProductDetailQuery>(ProductDetailDocument, { id }, { house });
    const hasOutfit = products?.detail?.hasOutfit;
    expect(hasOutfit).toBe(mains.includes(id));
    const pieces = hasOutfit
      ? (await ask<OutfitsByMainProductQuery>(OutfitsByMainProductDocument, { productId: id }, { house })).outfits
          ?.byMainProduct?.products
      : (await ask<OutfitsFitProductQuery>(OutfitsFitProductDocument, { id }, { house })).outfits?.fitProduct?.products;
    expect(pieces?.length).toBeGreaterThan(0);
    expect(pieces?.map((piece) => piece.id)).not.toContain(id);
  }
});
