import { useTranslation } from 'core-hooks';

import { Modal } from '../../atoms/Modal';

interface Props {
  isModalOpen: boolean;
  onClose: () => void;
  onSubmit: () => void;
}

/** Asks before a wishlist is deleted for good. */
export function DeleteWishlistModal({ isModalOpen, onClose, onSubmit }: Props) {
  const { t } = useTranslation();
  return (
    <Modal isVisible={isModalOpen} onClose={onClose}>
      <Modal.Title>{t('screens.wishlistDelete.title')}</Modal.Title>
      <Modal.Subtitle>{t('screens.wishlistDelete.subtitle')}</Modal.Subtitle>
      <Modal.Bottom>
        <Modal.Cancel title={t('general.cancel')} onPress={onClose} />
        <Modal.Submit title={t('general.delete')} onPress={onSubmit} />
      </Modal.Bottom>
    </Modal>
  );
}
