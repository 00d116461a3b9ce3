import { type AddressDataFragment, gqlClient, useCustomerQuery } from 'core-api';
import {
  useBackHandler,
  useIsUserAuthenticated,
  useParams,
  useSafeGoBack,
  useStackCart,
  useStackMyAddresses,
  useTranslation,
} from 'core-hooks';
import {
  Box,
  Button,
  CustomersOnly,
  Divider,
  Footer,
  Loaded,
  PressableOpacity,
  Screen,
  Skeleton,
  Text,
  TopNavigation,
} from 'core-ui';
import { Logger } from 'core-utils';
import { useState } from 'react';
import Animated, { LinearTransition } from 'react-native-reanimated';

import { AddressListItem } from './AddressListItem';
import { useRemoveAddress } from './useRemoveAddress';

/** The marked addresses, while the shopper chooses some to remove. */
type Marked = string[] | null;

function BackButton({ marked, onDelete }: { marked: Marked; onDelete: () => void }) {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  if (!marked) {
    // The book comes in from below, and goes there again.
    return (
      <Box style={{ transform: [{ rotate: '270deg' }] }}>
        <TopNavigation.BackArrow onPress={goBack} />
      </Box>
    );
  }
  const isEmpty = marked.length === 0;
  return (
    <PressableOpacity onPress={onDelete} disabled={isEmpty} p="s12">
      <Text color={isEmpty ? 'status.error:o60' : 'status.error'} m={0}>
        {t('general.delete')}
      </Text>
    </PressableOpacity>
  );
}

const Placeholder = () => (
  <Box gap="s1">
    <Skeleton wide h={140} />
    <Skeleton wide h={140} />
  </Box>
);

/** The address book: to keep it, or to choose from it for the order beneath. */
export function MyAddressesDetail() {
  const { t } = useTranslation();
  const { onlyEditing = true } = useParams('MyAddressesDetail');
  const isSignedIn = useIsUserAuthenticated();
  const { goMyAddressesEdit } = useStackMyAddresses();
  const { goShippingInformation } = useStackCart();
  const removeAddress = useRemoveAddress();
  const query = useCustomerQuery(gqlClient, undefined, { staleTime: 0 });
  const [marked, setMarked] = useState<Marked>(null);

  useBackHandler(() => {
    if (!marked) return false;
    setMarked(null);
    return true;
  });

  const removeMarked = () => {
    setMarked(null);
    for (const id of marked ?? []) removeAddress(id);
  };

  const press = ({ id }: AddressDataFragment) => {
    if (!id) return Logger.sentry.captureMessage('AddressListItem Address id is not defined');
    if (marked) return setMarked(marked.includes(id) ? marked.filter((other) => other !== id) : [...marked, id]);
    goShippingInformation({ selectedAddressId: id });
  };

  return (
    <Screen
      title={t('screens.myAddresses.title')}
      restrictTitleWidth
      accessoryLeft={<BackButton marked={isSignedIn ? marked : null} onDelete={removeMarked} />}
      accessoryRight={
        isSignedIn && (
          <TopNavigation.TextAction onPress={() => setMarked(marked ? null : [])}>
            {t(marked ? 'general.cancel' : 'general.edit')}
          </TopNavigation.TextAction>
        )
      }
    >
      <CustomersOnly source="user_profile">
        <Box flex={1}>
          <Loaded query={query} skeleton={<Placeholder />}>
            {({ viewer }) => (
              <Animated.FlatList
                data={viewer?.addresses ?? []}
                keyExtractor={({ id }, index) => id ?? String(index)}
                renderItem={({ item }) => (
                  <AddressListItem
                    address={item}
                    isEditing={marked !== null}
                    isMarked={Boolean(item.id && marked?.includes(item.id))}
                    onPress={onlyEditing && !marked ? undefined : () => press(item)}
                  />
                )}
                ItemSeparatorComponent={Divider}
                itemLayoutAnimation={LinearTransition}
                showsVerticalScrollIndicator={false}
              />
            )}
          </Loaded>
        </Box>
        <Footer>
          <Divider />
          <Box px="s16" pt="s12">
            <Button onPress={() => goMyAddressesEdit()}>{t('general.create')}</Button>
          </Box>
        </Footer>
      </CustomersOnly>
    </Screen>
  );
}
