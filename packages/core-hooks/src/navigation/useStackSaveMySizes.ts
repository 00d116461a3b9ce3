import type { SaveMySizesParamList } from 'core-navigation';
import { Routes } from 'core-routes';

import { navigate, nest } from './moves';
import { useAppNavigation } from './useAppNavigation';

export function useStackSaveMySizes() {
  const navigation = useAppNavigation();
  const go = (screen: string, params?: object) => navigate(navigation, Routes.SAVE_MY_SIZES, nest([screen], params));

  return {
    goMySizes: (params: SaveMySizesParamList['SaveMySizesCategories']) => go(Routes.SAVE_MY_SIZES_CATEGORIES, params),
    goMySizesFootwear: (params: SaveMySizesParamList['SaveMySizesFootwear']) =>
      go(Routes.SAVE_MY_SIZES_FOOTWEAR, params),
    goMySizesItems: (params: SaveMySizesParamList['SaveMySizesItems']) => go(Routes.SAVE_MY_SIZES_ITEMS, params),
  };
}
