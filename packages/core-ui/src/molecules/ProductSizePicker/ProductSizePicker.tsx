/*
 * Draws a field that opens a sheet of sizes, and a dialog that asks about an external warehouse.
 * Whether the sheet is open and which size is selected come from the caller; the question is the
 * state kept by the hook. A tap in the sheet goes to pick, which calls one of the caller's
 * handlers or opens the question, and the answer comes back through confirm or decline.
 */
import type { ProductDataFragment } from 'core-api';
import { type SizeGroups, useLatest, useTranslation } from 'core-hooks';
import type { ReactNode } from 'react';

import { Row } from '../../atoms/Row';
import { SelectButton } from '../../atoms/SelectButton';
import { Svg } from '../../atoms/Svg';
import { testID } from '../../testID';
import { ExternalWarehouseModal } from './ExternalWarehouseModal';
import { Picker } from './Picker';
import { type PickSizeProps, usePickSize } from './usePickSize';

interface Props extends PickSizeProps {
  /**
   * Grouped by size system. When missing or empty the field is disabled, and when missing there is
   * no sheet either.
   */
  sizes?: SizeGroups;
  /** How many can be chosen. */
  countAvailableSizes?: number;
  isDisabled?: boolean;
  isOpen: boolean;
  selectedSizeName?: string | null;
  handleOpenBottomSheet: () => void;
  /** For the question before a size from an external warehouse is bought. */
  product?: ProductDataFragment | null;
  children?: ReactNode;
}

/** The size field of a product, with the sheet where the size is chosen. The choice itself is the caller's to keep. */
export function ProductSizePicker({
  sizes,
  countAvailableSizes = 1,
  isDisabled = false,
  isOpen,
  selectedSizeName,
  handleOpenBottomSheet,
  product,
  children,
  ...props
}: Props) {
  const { t } = useTranslation();
  // The full name, such as "EU 42", is used from two size systems on; with one or none the label
  // is just "42".
  const { question, pick, confirm, decline } = usePickSize({ ...props, showFullName: (sizes?.size ?? 0) > 1 });
  // pick is made anew on each render and closes over the current props.
  const latestPick = useLatest(pick);
  return (
    <Row wide>
      <SelectButton
        label={`${t('screens.productDetail.selectSize')}:`}
        placeholder={t('screens.productDetail.availableSizes', { count: countAvailableSizes })}
        value={selectedSizeName}
        accessoryRight={<Svg name="arrow-down" />}
        isDisabled={isDisabled || !sizes?.size}
        onPress={handleOpenBottomSheet}
        testID={countAvailableSizes > 1 ? testID.cart.sizePickerMany : testID.cart.sizePickerOne}
      >
        {children}
      </SelectButton>
      {sizes ? (
        <Picker
          sizes={sizes}
          isOpen={isOpen}
          selectedSizeId={props.selectedSizeId}
          onPick={latestPick}
          onDismiss={props.handleCloseBottomSheet}
        />
      ) : null}
      <ExternalWarehouseModal product={product} {...question} onClose={decline} onConfirm={confirm} />
    </Row>
  );
}
