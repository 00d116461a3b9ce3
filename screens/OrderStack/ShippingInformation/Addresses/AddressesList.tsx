import type { AddressDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import {
  AddressInfo,
  BottomSheetFlatList,
  Box,
  Divider,
  GlyphIcon,
  Link,
  PressableColor,
  Radio,
  Row,
  Text,
} from 'core-ui';
import { compositionKey, Logger } from 'core-utils';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  addresses: AddressDataFragment[];
  /** The chosen one's id. */
  selectedAddress?: string | null;
  onSelect: (id: string) => void;
  onAdd: () => void;
}

function AddressesListItem({
  address,
  isSelected,
  onSelect,
}: { address: AddressDataFragment; isSelected: boolean } & Pick<Props, 'onSelect'>) {
  const select = () => {
    if (address.id) onSelect(address.id);
    else Logger.sentry.captureMessage('AddressesListItem: id is not defined');
  };
  return (
    <PressableColor onPress={select} accessibilityRole="radio" accessibilityState={{ checked: isSelected }}>
      <Row align="center" gap="s16" px="s16" py="s16">
        <Radio isChecked={isSelected} />
        <Box flex={1}>
          <AddressInfo {...address} />
        </Box>
      </Row>
      <Divider />
    </PressableColor>
  );
}

/** All saved addresses, and the way to a new one. */
export function AddressesList({ addresses, selectedAddress, onSelect, onAdd }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheetFlatList
      data={addresses}
      keyExtractor={({ id }: AddressDataFragment, index: number) => compositionKey(id, index)}
      renderItem={({ item }: { item: AddressDataFragment }) => (
        <AddressesListItem address={item} isSelected={item.id === selectedAddress} onSelect={onSelect} />
      )}
      ListHeaderComponent={
        <Text fontSize="lg" fontWeight="heavy" px="s16" pb="s8" accessibilityRole="header">
          {t('general.addresses')}
        </Text>
      }
      ListFooterComponent={
        <Link
          spacingX="s16"
          title={t('screens.myAddresses.addNewAddress')}
          accessoryLeft={
            <Box mr="s8">
              <GlyphIcon name="plus" size={22} color="primary.base" />
            </Box>
          }
          onPress={onAdd}
        />
      }
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom + spacing.s16 }}
    />
  );
}
