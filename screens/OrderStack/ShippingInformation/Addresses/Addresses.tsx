import { CommonActions, useFocusEffect } from '@react-navigation/native';
import { type AddressDataFragment, type CustomerQuery, gqlClient, useCustomerQuery } from 'core-api';
import { useAppNavigation, useParams, useRefreshOnFocus, useStackMyAddresses } from 'core-hooks';
import { BottomSheetModal, Box, FocusTarget, Loaded, Skeleton } from 'core-ui';
import { useCallback, useEffectEvent, useState } from 'react';
import { useController } from 'react-hook-form';

import { AddressesList } from './AddressesList';
import { AddressesSelected } from './AddressesSelected';

const SNAP_POINTS = ['50%', '90%'];

const getAddresses = ({ viewer }: CustomerQuery) => viewer?.addresses ?? [];

function Chooser({ addresses }: { addresses: AddressDataFragment[] }) {
  const navigation = useAppNavigation();
  const { selectedAddressId } = useParams('CartOrderShippingInformation');
  const { goMyAddresses } = useStackMyAddresses();
  const { field, fieldState } = useController({ name: 'selectedDeliveryAddress' });
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);

  const choose = (id: string) => {
    close();
    field.onChange(id);
  };
  const takeFromAddressBook = useEffectEvent((id: string) => {
    choose(id);
    // Taken once: whoever chooses another one here keeps that.
    navigation.dispatch(CommonActions.setParams({ selectedAddressId: undefined }));
  });
  useFocusEffect(
    useCallback(() => {
      if (selectedAddressId) takeFromAddressBook(selectedAddressId);
    }, [selectedAddressId]),
  );

  return (
    <FocusTarget fieldRef={field.ref}>
      <AddressesSelected
        address={addresses.find(({ id }) => id === field.value)}
        error={fieldState.error?.message}
        open={() => setIsOpen(true)}
      />
      <BottomSheetModal isOpen={isOpen} onDismiss={close} snapPoints={SNAP_POINTS} enablePanDownToClose>
        <AddressesList
          addresses={addresses}
          selectedAddress={field.value}
          onSelect={choose}
          onAdd={() => {
            close();
            goMyAddresses(false);
          }}
        />
      </BottomSheetModal>
    </FocusTarget>
  );
}

/** The customer's saved addresses, one of which the order goes to. */
export function Addresses() {
  const query = useCustomerQuery(gqlClient, undefined, { select: getAddresses, staleTime: 0 });
  useRefreshOnFocus(query.refetch);
  if (query.data?.length === 0) return null;
  return (
    <Box p="s16" bg="surface.light">
      <Loaded query={query} skeleton={<Skeleton wide h="s120" />} failure="button">
        {(addresses) => <Chooser addresses={addresses} />}
      </Loaded>
    </Box>
  );
}
