import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';

interface Props {
  ref?: Ref<{ present: () => void; dismiss: () => void }>;
  children?: ReactNode;
  onDismiss?: () => void;
}

/** Sheets need a phone's layout to open. In tests one shows its content for as long as it is presented. */
function BottomSheetModal({ ref, children, onDismiss }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    present: () => setIsOpen(true),
    dismiss: () => {
      if (!isOpen) return;
      setIsOpen(false);
      onDismiss?.();
    },
  }));
  return isOpen ? children : null;
}

module.exports = {
  ...jest.requireActual('@gorhom/bottom-sheet/mock'),
  __esModule: true,
  BottomSheetModal,
  useBottomSheetScrollableCreator: () => undefined,
};
