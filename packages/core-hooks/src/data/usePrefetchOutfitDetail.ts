import { prefetch, useOutfitsDetailQuery } from 'core-api';

async function prefetchOutfitDetail(ids: string[] | null | undefined, withMainProduct = true) {
  await Promise.all(
    (ids ?? []).map((id) => {
      const variables = { id, withMainProduct };
      return prefetch(useOutfitsDetailQuery, variables, { retry: false });
    }),
  );
}

/** Loads outfits before they are opened. */
export const usePrefetchOutfitDetail = () => prefetchOutfitDetail;
