import { Device, radii, spacing } from 'core-theme';
import { BottomSheetModal, BottomSheetView } from 'core-ui';
import type { ComponentProps } from 'react';

type Props = Pick<
  ComponentProps<typeof BottomSheetModal>,
  'isOpen' | 'children' | 'backgroundStyle' | 'handleIndicatorStyle' | 'backgroundComponent'
> & {
  onClose: () => void;
  /** Its share of the window, in percent. */
  height: number;
};

/** Other sheets stand on the edge and are flat below. */
const round = { borderBottomLeftRadius: radii.rb8, borderBottomRightRadius: radii.rb8 };

/** A card that floats above the screen's lower edge. */
export const BenefitSheet = ({ isOpen, onClose, height, children, ...look }: Props) => (
  <BottomSheetModal
    isOpen={isOpen}
    onDismiss={onClose}
    snapPoints={[Device.heightPercentage(height)]}
    detached
    bottomInset={46}
    style={{ marginHorizontal: spacing.s24 }}
    backgroundStyle={round}
    {...look}
  >
    <BottomSheetView style={{ flex: 1, padding: spacing.s24, alignItems: 'center', gap: spacing.s16 }}>
      {children}
    </BottomSheetView>
  </BottomSheetModal>
);
