/*
 * Puts the country list in a bottom sheet and lets `Loaded` stand in for it until the query has
 * data. The answer itself is ignored, as the rows come ready-made in `data`.
 */
import { Device } from 'core-theme';

import { BottomSheetContainerComponent, BottomSheetModal } from '../../atoms/BottomSheet';
import { Loaded, type LoadedQuery } from '../Loaded';
import { PhoneInputList, type PhoneInputListProps } from './PhoneInputList';

interface Props extends Omit<PhoneInputListProps, 'onDismiss'> {
  /** What brings the countries. */
  query: LoadedQuery<unknown>;
  isOpen: boolean;
  /**
   * Serves both the sheet's own dismissal and the list's `onDismiss`, so the parent hears of
   * either in the same way.
   */
  onClose: () => void;
  snapPoints?: number[];
}

export const PhoneInputBottomSheet = ({ query, isOpen, onClose, snapPoints, ...list }: Props) => (
  <BottomSheetModal
    isOpen={isOpen}
    snapPoints={snapPoints ?? [Device.heightPercentage(90)]}
    onDismiss={onClose}
    containerComponent={BottomSheetContainerComponent}
  >
    <Loaded query={query}>{() => <PhoneInputList {...list} onDismiss={onClose} />}</Loaded>
  </BottomSheetModal>
);
