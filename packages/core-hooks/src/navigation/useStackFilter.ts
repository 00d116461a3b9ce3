import { isProductFilter } from 'core-api';
import type { FilterBarState, FilterParamList, FilterRouteParams } from 'core-navigation';
import { Routes } from 'core-routes';
import { Logger, nonNullableArray } from 'core-utils';
import { useCallback } from 'react';

import { goFlow } from './moves';
import { useAppNavigation } from './useAppNavigation';

export type FilterLinkVariant = 'manufacturer' | 'size' | 'price' | 'collection' | 'item' | 'not-supported';
/** "default", "footwear", or the only type of sizes that a listing has. */
export type FilterSizeMode = string;

interface FilterLink extends FilterBarState {
  type?: string;
  title?: string;
  variant: FilterLinkVariant | 'all' | 'sort-by';
  mode?: FilterSizeMode;
}

interface FilterShape {
  type?: string | null;
  collections?: readonly ({ type?: string | null } | null)[] | null;
  items?: readonly unknown[] | null;
}

export function mapLinkVariant({ type, collections, items }: FilterShape): FilterLinkVariant {
  if (type === 'manufacturer' || type === 'MANUFACTURER') return 'manufacturer';
  if (type === 'size' || type === 'price') return type;
  if (nonNullableArray(collections)) return 'collection';
  return nonNullableArray(items) ? 'item' : 'not-supported';
}

export function getFilterSizeMode(filters: unknown): FilterSizeMode {
  const sizes = Array.isArray(filters)
    ? filters.filter(isProductFilter).find(({ type }) => type === 'size')
    : undefined;
  const collections = (sizes as FilterShape | undefined)?.collections;
  if (!nonNullableArray(collections)) return 'default';
  const types = collections.map((collection) => collection?.type ?? '');
  if (types.every((type) => type === 'footwear')) return 'footwear';
  return (types.length === 1 && types[0]) || 'default';
}

function findScreen({
  variant,
  mode,
  title,
}: FilterLink): [screen: keyof FilterParamList, params: Partial<FilterRouteParams>] | undefined {
  switch (variant) {
    case 'all':
      return [Routes.FILTER_PRODUCTS, {}];
    case 'collection':
      return [Routes.FILTER_COLLECTIONS, { title }];
    case 'manufacturer':
      return [Routes.FILTER_MANUFACTURER, { title }];
    case 'item':
      return [Routes.FILTER_ITEMS, { title }];
    case 'sort-by':
      return [Routes.FILTER_SORT_BY, {}];
    case 'price':
      return [Routes.FILTER_PRICE, {}];
    case 'size':
      if (mode === 'footwear') return [Routes.FILTER_SIZE_FOOTWEAR, { sizeType: 'footwear', title }];
      if (mode === 'default') return [Routes.FILTER_SIZE_CATEGORIES, { title }];
      return [Routes.FILTER_SIZE, { sizeType: mode, title }];
    default:
      return undefined;
  }
}

export function useStackFilter() {
  const navigation = useAppNavigation();
  return useCallback(
    (link: FilterLink) => {
      const found = findScreen(link);
      if (!found) {
        Logger.sentry.captureMessage('FilterLink - linkType not found');
        return;
      }
      const [name, params] = found;
      const { brandId, categoryId, query, stack, type } = link;
      goFlow(navigation, Routes.FILTER, { name, params: { brandId, categoryId, query, stack, type, ...params } });
    },
    [navigation],
  );
}
