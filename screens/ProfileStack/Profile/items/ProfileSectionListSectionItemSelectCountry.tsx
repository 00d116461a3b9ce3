/*
 * Draws one row from the shop kept in the user store, and a press leads to the screen for changing
 * it.
 */
import { navigate, useAppNavigation, useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { useUserStore } from 'core-stores';
import { Center, ListItem, ListItemRoundness, Svg, shopFlags } from 'core-ui';

/**
 * Slovakia with EUR gives "Slovakia (EUR)", and without a currency the name stands alone. A null
 * name gives null, even with a currency.
 */
const describe = (name: string | null, currency: string | null) => (name && currency ? `${name} (${currency})` : name);

/** The country shop, with the way to another one. */
export function ProfileSectionListSectionItemSelectCountry() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const id = useUserStore.use.id();
  const name = useUserStore.use.name();
  const currency = useUserStore.use.currency();
  // Without an id, or with one that has no flag, the left side stays empty.
  const flag = id ? shopFlags[id] : undefined;
  return (
    <ListItem
      title={t('general.deliveryCountry')}
      description={describe(name, currency)}
      roundness={ListItemRoundness.ALL}
      accessoryLeft={
        flag && (
          <Center w="s36">
            <Svg name={flag} size="s24" />
          </Center>
        )
      }
      onPress={() => navigate(navigation, Routes.CHANGE_SHOP, { location: Routes.CHANGE_SHOP })}
    />
  );
}
