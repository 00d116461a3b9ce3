import type { Place } from 'core-hooks';
import { spacing } from 'core-theme';
import { FlatList } from 'react-native';

import { type Prediction, SearchItem } from './SearchItem';

interface Props {
  items: Prediction[];
  onPressItem: (place: Place) => void;
}

export const SearchPickupPointsList = ({ items, onPressItem }: Props) => (
  <FlatList
    data={items}
    keyExtractor={({ place_id: id }, index) => `${id}-${index}`}
    renderItem={({ item }) => <SearchItem item={item} onPressItem={onPressItem} />}
    keyboardShouldPersistTaps="handled"
    overScrollMode="never"
    contentContainerStyle={{ paddingHorizontal: spacing.s16, paddingTop: spacing.s8 }}
  />
);
