import { Device } from 'core-theme';

import { BottomSheetContainerComponent, BottomSheetModal } from '../../atoms/BottomSheet';
import { PhoneInputList, type PhoneInputListProps } from './PhoneInputList';

interface Props extends Omit<PhoneInputListProps, 'onDismiss'> {
  isOpen: boolean;
  onClose: () => void;
  snapPoints?: number[];
}

export const PhoneInputBottomSheet = ({ isOpen, onClose, snapPoints, ...list }: Props) => (
  <BottomSheetModal
    isOpen={isOpen}
    snapPoints={snapPoints ?? [Device.heightPercentage(90)]}
    onDismiss={onClose}
    containerComponent={BottomSheetContainerComponent}
  >
    <PhoneInputList {...list} onDismiss={onClose} />
  </BottomSheetModal>
);
