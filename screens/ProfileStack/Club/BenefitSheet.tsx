import { Device, radii, spacing } from 'core-theme';
import { BottomSheetModal, BottomSheetView } from 'core-ui';
import type { ComponentProps } from 'react';

type Props = Pick<
  ComponentProps<typeof BottomSheetModal>,
  'isOpen' | 'children' | 'backgroundStyle' | 'handleIndicatorStyle' | 'backgroundComponent'
> & {
  onClose: () => void;
  /** Its share of the window, in percent. A longer text gets the room that it needs. */
  height: number;
};

/** The sheet's own bar above its content. */
const HANDLE = spacing.s24;

/** Other sheets stand on the edge and are flat below. */
const round = { borderBottomLeftRadius: radii.rb8, borderBottomRightRadius: radii.rb8 };

/** A card that floats above the screen's lower edge. */
export const BenefitSheet = ({ isOpen, onClose, height, children, ...look }: Props) => (
  <BottomSheetModal
    isOpen={isOpen}
    onDismiss={onClose}
    detached
    bottomInset={46}
    style={{ marginHorizontal: spacing.s24 }}
    backgroundStyle={round}
    {...look}
  >
    <BottomSheetView
      style={{
        minHeight: Device.heightPercentage(height) - HANDLE,
        padding: spacing.s24,
        alignItems: 'center',
        gap: spacing.s16,
      }}
    >
      {children}
    </BottomSheetView>
  </BottomSheetModal>
);
