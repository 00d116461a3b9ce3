/*
 * Lists the shops and hands a pressed one to `switchShop`, or to `leaveShop` when it is the chosen
 * one and may be given up. Those two change the stores and the endpoint; this component only
 * decides which to call and whether the caller hears of it. An empty list offers to ask the server
 * again.
 */
import { useLatest, useTranslation } from 'core-hooks';
import type { RouteName } from 'core-routes';
import { useUserStore } from 'core-stores';
import { spacing } from 'core-theme';
import { useRef } from 'react';
import { FlatList } from 'react-native';

import { Divider } from '../../atoms/Divider';
import { Loaded, TryAgain } from '../../molecules/Loaded';
import { SelectCountryItem } from './SelectCountryItem';
import { SelectCountrySkeleton } from './SelectCountrySkeleton';
import { leaveShop, type ShopChange, switchShop } from './switchShop';
import { type ShopRow, useAvailableShops } from './useAvailableShops';

interface Props {
  /** The screen that analytics is told about. */
  location?: RouteName;
  /** The shopper may take the choice back by pressing the chosen shop. */
  enableDeselect?: boolean;
  onChange: (change: ShopChange) => void;
}

/** The country shops. A press moves the whole app to another one. */
export function SelectCountry({ location, enableDeselect = false, onChange }: Props) {
  const { t } = useTranslation();
  const { shops, ...query } = useAvailableShops(location);
  const latest = useRef(0);

  // Rows don't redraw for a new `onPress`, so this function must still work when a row has kept it
  // from an earlier render.
  const select = useLatest(async (shop: ShopRow) => {
    const isCurrent = useUserStore.getState().id === shop.id;
    // Returns before the count goes up. A second press on a shop that is just being entered is
    // ignored, and the first still reports its change.
    if (isCurrent && !enableDeselect) return;
    latest.current += 1;
    // Each press remembers its number. If press 1 is still waiting when press 2 begins, it finds 2
    // in `latest` at its end and stays silent.
    const own = latest.current;
    const change = await (isCurrent ? leaveShop(location) : switchShop(shop, location));
    // Of two quick presses only the second one counts.
    if (own === latest.current) onChange(change);
  });

  return (
    <Loaded query={query} skeleton={<SelectCountrySkeleton />}>
      {() => (
        <FlatList
          data={shops}
          keyExtractor={(shop) => shop.id}
          renderItem={({ item }) => <SelectCountryItem shop={item} onPress={select} />}
          ItemSeparatorComponent={Divider}
          initialNumToRender={20}
          showsVerticalScrollIndicator={false}
          ListEmptyComponent={
            <TryAgain text={t('general.noResults')} onPress={() => void query.refetch()} isLoading={query.isFetching} />
          }
          contentContainerStyle={{ flexGrow: 1, paddingHorizontal: spacing.s16, paddingBottom: spacing.s112 }}
        />
      )}
    </Loaded>
  );
}
