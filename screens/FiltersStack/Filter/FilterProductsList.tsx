import { type FilterSizeMode, mapLinkVariant, useTranslation } from 'core-hooks';
import type { FilterBarState } from 'core-navigation';
import type { FiltersMap } from 'core-stores';
import { ABox } from 'core-ui';
import type { ReactNode } from 'react';
import { LayoutAnimationConfig, SlideInRight } from 'react-native-reanimated';

import type { OpenFilter } from '../useOpenFilter';
import { FilterProductsListItem } from './FilterProductsListItem';
import { FilterProductsListItemSwitch } from './FilterProductsListItemSwitch';

interface Props {
  filters: OpenFilter[];
  filtersMap: FiltersMap;
  mode: FilterSizeMode;
  showSortBy: boolean;
  listing: FilterBarState;
}

const Row = ({ children }: { children: ReactNode }) => <ABox entering={SlideInRight}>{children}</ABox>;

/** Filters that a new answer brings slide in; those of the first one just stand there. */
export function FilterProductsList({ filters, filtersMap, mode, showSortBy, listing }: Props) {
  const { t } = useTranslation();
  const common = { mode, listing };
  return (
    <LayoutAnimationConfig skipEntering>
      {showSortBy && (
        <FilterProductsListItem {...common} title={t('general.sortBy')} type="sorting" variant="sort-by" />
      )}
      {filters.map((filter) => {
        const { type, name, items } = filter;
        if (type === 'features' && items) {
          return items.map((item) => (
            <Row key={item.id}>
              <FilterProductsListItemSwitch item={item} type={type} stack={listing.stack} />
            </Row>
          ));
        }
        return (
          <Row key={type}>
            <FilterProductsListItem
              {...common}
              title={name ?? ''}
              type={type ?? ''}
              variant={mapLinkVariant(filter)}
              count={filtersMap.get(type ?? '')?.values.length}
            />
          </Row>
        );
      })}
    </LayoutAnimationConfig>
  );
}
