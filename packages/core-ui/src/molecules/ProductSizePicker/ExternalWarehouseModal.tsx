/*
 * Asks for a confirmation in a modal, with a title, an explanation, the product in the picked size
 * and two buttons. It holds no state: the caller shows and hides it through isOpen and hears of
 * the answer through the callbacks.
 */
import type { ProductDataFragment } from 'core-api';
import { type ProductSize, useTranslation } from 'core-hooks';

import { Modal } from '../../atoms/Modal';
import { ExternalWarehouseModalProduct } from './ExternalWarehouseModalProduct';

interface Props {
  product?: ProductDataFragment | null;
  isOpen: boolean;
  /** The size that the shopper has picked. */
  size?: ProductSize;
  /**
   * Serves the cancel button and the modal's own closing alike, so the caller can't tell a refusal
   * from a dismissal.
   */
  onClose: () => void;
  /**
   * The caller does the adding; onClose isn't called here along with it.
   */
  onConfirm: () => void;
}

/** Tells that a size takes longer to arrive before it goes into the cart. */
export function ExternalWarehouseModal({ product, isOpen, size, onClose, onConfirm }: Props) {
  const { t } = useTranslation();
  return (
    <Modal isVisible={isOpen} onClose={onClose}>
      <Modal.Title>{t('screens.productDetail.external.title')}</Modal.Title>
      <Modal.Subtitle>{t('screens.productDetail.external.subtitle')}</Modal.Subtitle>
      <ExternalWarehouseModalProduct product={product} size={size?.value} />
      <Modal.Bottom direction="column">
        <Modal.Cancel title={t('general.notInterested')} onPress={onClose} />
        <Modal.Submit title={t('screens.productDetail.addToCart')} onPress={onConfirm} />
      </Modal.Bottom>
    </Modal>
  );
}
