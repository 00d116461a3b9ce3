/*
 * Draws one shop as a pressable row of fixed height and marks the chosen one. The caller supplies
 * the shop and the press, while the mark comes from the user store.
 */
import { useUserStore } from 'core-stores';
import { memo } from 'react';

import { PressableColor } from '../../atoms/PressableColor';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';
import type { ShopRow } from './useAvailableShops';

/** Rows of the placeholder are as high. */
export const ROW_HEIGHT = 62;

interface Props {
  shop: ShopRow;
  onPress: (shop: ShopRow) => void;
}

/**
 * Compares the shop by four values and not by identity. A new object or a new `onPress` with the
 * same four values doesn't redraw the row, which goes on with those it had.
 */
const isSame = (one: Props, other: Props) =>
  (['id', 'name', 'currency', 'countryName'] as const).every((field) => one.shop[field] === other.shop[field]);

export const SelectCountryItem = memo(function SelectCountryItem({ shop, onPress }: Props) {
  // Selects a boolean, so a change of shop redraws only the rows whose mark changes.
  const isSelected = useUserStore((state) => state.id === shop.id);
  return (
    <PressableColor
      isSelected={isSelected}
      h={ROW_HEIGHT}
      px="s12"
      justify="center"
      borderRadius="r8"
      onPress={() => onPress(shop)}
      testID={testID.shop.country(shop.name)}
    >
      <Row align="center" gap="s16">
        {shop.icon && <Svg name={shop.icon} size="s24" />}
        <Text fontSize="xs" m={0} fontWeight={isSelected ? 'heavy' : 'medium'}>
          {`${shop.countryName || shop.name} (${shop.currency})`}
        </Text>
      </Row>
    </PressableColor>
  );
}, isSame);
