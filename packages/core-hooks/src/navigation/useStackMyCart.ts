import { Routes } from 'core-routes';

import { useDetails } from './useDetails';

export const useStackMyCart = () => useDetails(Routes.CART_PRODUCT_DETAIL, Routes.CART_OUTFIT_DETAIL);
