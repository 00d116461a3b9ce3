import { useStacksWithDetails } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { Logger } from 'core-utils';

export interface OutfitTile {
  id?: string | null;
  image?: string | null;
}

/** Gives a function that opens an outfit in the tab stack of the screen that shows it. */
export function useOpenOutfit(stack: StackName) {
  const target = useStacksWithDetails()[stack];

  return ({ id, image }: OutfitTile) => {
    if (!id) return Logger.sentry.captureMessage('OutfitDetailListItem - Id is undefined');
    if (!image) return Logger.sentry.captureMessage('OutfitDetailListItem - Image is undefined');
    if (!target) return Logger.sentry.captureMessage(`OutfitsListItem - stack ${stack} is not supported`);
    target.goOutfitDetail(id, stack, image);
  };
}
