import { useTranslation } from 'core-hooks';
import { useEffect, useRef } from 'react';

import { Modal } from '../../atoms/Modal';

interface Props {
  isModalOpen: boolean;
  onClose: () => void;
  onSubmit: () => void;
}

/** Asks before a wishlist is deleted for good. */
export function DeleteWishlistModal({ isModalOpen, onClose, onSubmit }: Props) {
  const { t } = useTranslation();
  const isSubmitted = useRef(false);
  useEffect(() => {
    if (isModalOpen) isSubmitted.current = false;
  }, [isModalOpen]);
  // The dialog is still there for the second tap of a double one.
  const submit = () => {
    if (isSubmitted.current) return;
    isSubmitted.current = true;
    onSubmit();
  };
  return (
    <Modal isVisible={isModalOpen} onClose={onClose}>
      <Modal.Title>{t('screens.wishlistDelete.title')}</Modal.Title>
      <Modal.Subtitle>{t('screens.wishlistDelete.subtitle')}</Modal.Subtitle>
      <Modal.Bottom>
        <Modal.Cancel title={t('general.cancel')} onPress={onClose} />
        <Modal.Submit title={t('general.delete')} onPress={submit} />
      </Modal.Bottom>
    </Modal>
  );
}
