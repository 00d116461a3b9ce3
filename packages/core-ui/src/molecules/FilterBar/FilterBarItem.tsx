import { useStackFilter } from 'core-hooks';
import { selectorFiltersMap, toFiltersStack, useFiltersStore } from 'core-stores';

import { Counter } from '../../atoms/Counter';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { useFilterBarState } from './FilterBarProvider';
import { Label } from './Label';
import { BAR_HEIGHT } from './sizes';
import type { FilterBarEntry } from './useCreateFilterBarFilters';

interface ItemProps {
  title: string;
  count?: number;
  onPress: () => void;
}

const Item = ({ title, count = 0, onPress }: ItemProps) => (
  <PressableOpacity onPress={onPress} accessibilityLabel={count > 0 ? `${title}, ${count}` : title}>
    <Row h={BAR_HEIGHT} gap="s6" align="center">
      <Label>{title}</Label>
      {count > 0 && <Counter count={count} />}
      <Svg name="arrow-down" size="s10" />
    </Row>
  </PressableOpacity>
);

type Entry<Kind extends FilterBarEntry['item']> = Extract<FilterBarEntry, { item: Kind }>;

/** Opens the screen of one filter, and tells how much of it is chosen. */
export function FilterBarItem({ item: _, ...filter }: Entry<'filter'>) {
  const state = useFilterBarState();
  const openFilter = useStackFilter();
  const chosen = useFiltersStore(selectorFiltersMap(toFiltersStack(state.stack))).get(filter.type);
  return (
    <Item title={filter.title} count={chosen?.values.length} onPress={() => openFilter({ ...state, ...filter })} />
  );
}

export function FilterBarSort({ title }: Entry<'sort'>) {
  const state = useFilterBarState();
  const openFilter = useStackFilter();
  return <Item title={title} onPress={() => openFilter({ ...state, variant: 'sort-by' })} />;
}
