import type { SaveMySizesParamList, ScreenIn, Target } from 'core-navigation';
import { Routes } from 'core-routes';

import { goFlow } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackSaveMySizes() {
  const navigation = useAppNavigation();
  const go = (target: Target<ScreenIn<'SaveMySizes'>>) => goFlow(navigation, Routes.SAVE_MY_SIZES, target);

  return {
    goMySizes: (params: SaveMySizesParamList['SaveMySizesCategories']) =>
      go({ name: Routes.SAVE_MY_SIZES_CATEGORIES, params }),
    goMySizesFootwear: (params: SaveMySizesParamList['SaveMySizesFootwear']) =>
      go({ name: Routes.SAVE_MY_SIZES_FOOTWEAR, params }),
    goMySizesItems: (params: SaveMySizesParamList['SaveMySizesItems']) =>
      go({ name: Routes.SAVE_MY_SIZES_ITEMS, params }),
  };
}
