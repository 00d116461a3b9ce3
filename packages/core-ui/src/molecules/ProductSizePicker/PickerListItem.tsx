/*
 * Draws a size as a row in one of two forms. A size that can be bought is a radio button with a
 * check box; one that is sold out has a bell and a text about being notified, and no checked
 * state. A press hands the size to onPick in both forms, so telling them apart is up to the
 * caller.
 */
import type { ProductSize } from 'core-hooks';
import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { memo } from 'react';

import { Center } from '../../atoms/Center';
import { CheckBox } from '../../atoms/CheckBox';
import { GlyphIcon } from '../../atoms/GlyphIcon';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';
import { Link } from '../Link';
import { getLabel } from './getLabel';

/**
 * The size's fields arrive as separate props, so memo compares them one by one, and a new object
 * with the same fields doesn't draw the row again.
 */
interface Props extends ProductSize {
  showFullName: boolean;
  isSelected: boolean;
  /** Stays the same function for ever. */
  onPick: (size: ProductSize) => void;
}

/** A size and how it is in stock. */
export const PickerListItem = memo(function PickerListItem({ showFullName, isSelected, onPick, ...size }: Props) {
  const { t } = useTranslation();
  // Both stay in size as well, which goes whole to getLabel and onPick. Being the rest of the
  // props, it is a new object with the same fields, not the list's own, so compare sizes by id.
  const { type, count } = size;
  // Only this type counts as sold out. A size of type last-availability keeps its check box and
  // also shows how many pieces are left.
  const isAvailable = type !== 'unavailable-online';
  return (
    <Link
      pressable="color"
      spacingX="s10"
      justify="flex-start"
      {...(isAvailable && { accessibilityRole: 'radio', accessibilityState: { checked: isSelected } })}
      onPress={() => onPick(size)}
      testID={testID.cart.cartItem(isAvailable)}
    >
      <Center w="s18">
        {isAvailable ? (
          <CheckBox isChecked={isSelected} />
        ) : (
          <GlyphIcon name="bell" size={spacing.s18} color="textSecondary" />
        )}
      </Center>
      <Row flex={1} pl="s10" gap="s8" align="center" justify="space-between">
        <Text color={isAvailable ? 'textPrimary' : 'textSecondary'} m={0}>
          {getLabel(size, showFullName)}
        </Text>
        {type === 'last-availability' ? (
          <Text fontSize="2xs" fontWeight="heavy" color="status.error" m={0}>
            {t('screens.productDetail.lastPieces', { count })}
          </Text>
        ) : null}
        {isAvailable ? null : (
          <Text
            flexShrink={1}
            fontSize="2xs"
            textAlign="right"
            numberOfLines={2}
            m={0}
            testID={testID.cart.unavailableOnline}
          >
            {t('screens.productDetail.soldOutNotifyMe')}
          </Text>
        )}
      </Row>
    </Link>
  );
});
