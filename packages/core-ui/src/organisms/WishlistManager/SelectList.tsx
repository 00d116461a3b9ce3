import type { CustomerListDataFragment, CustomerListInput } from 'core-api';
import { Logger } from 'core-utils';

import { BottomSheetFlatList } from '../../atoms/BottomSheet';
import { Box } from '../../atoms/Box';
import { CheckBox } from '../../atoms/CheckBox';
import { Link } from '../../molecules/Link';

interface Props {
  data: CustomerListDataFragment[];
  productId?: string | null;
  onAdd: (list: CustomerListDataFragment & { id: string }) => void;
  onRemove: (input: CustomerListInput) => void;
}

/** The shopper's lists, those with the product ticked. */
export function SelectList({ data, productId, onAdd, onRemove }: Props) {
  return (
    <BottomSheetFlatList
      data={data}
      keyExtractor={({ id }: CustomerListDataFragment, index: number) => id ?? String(index)}
      renderItem={({ item }: { item: CustomerListDataFragment }) => {
        const { id, name, productIds } = item;
        const isSaved = Boolean(productId && productIds?.includes(productId));
        const press = () => {
          if (!id || !productId) Logger.sentry.captureMessage('SelectItem id or productId is not defined');
          else if (isSaved) onRemove({ id, productId });
          else onAdd({ ...item, id });
        };
        return (
          <Link
            title={name ?? ''}
            justify="flex-start"
            spacingX="s16"
            pressable="color"
            accessibilityRole="checkbox"
            accessibilityState={{ checked: isSaved }}
            onPress={press}
            accessoryLeft={
              <Box pr="s10">
                <CheckBox isChecked={isSaved} />
              </Box>
            }
          />
        );
      }}
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    />
  );
}
