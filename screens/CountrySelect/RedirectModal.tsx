import { resetCache } from 'core-api';
import { useAppNavigation, useBusyAction, useTranslation } from 'core-hooks';
import { useCountriesStore } from 'core-stores';
import { Modal } from 'core-ui';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

import { useContinue } from './useContinue';
import { useMoveCart } from './useMoveCart';

/** Offers to go on in the chosen country's own shop, and takes the cart there. */
export function RedirectModal() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const goOn = useContinue();
  const shopRedirect = useCountriesStore.use.shopRedirect();
  const isModalOpen = useCountriesStore.use.isModalOpen();
  const country = useCountriesStore.use.country();
  const closeModal = useCountriesStore.use.closeModal();
  const moveCart = useMoveCart();

  const [move, isMoving] = useBusyAction(async () => {
    if (!shopRedirect || !(await moveCart(shopRedirect))) return;
    // From here on nothing of the old shop is shown any more. What the next screen needs, it loads itself.
    resetCache().catch(Logger.sentry.captureException);
    useCountriesStore.getState().setShopRedirect(null, { isModalOpen: false });
    goOn();
  });

  // The store outlives the page. The question is about what was tapped there.
  useEffect(() => closeModal, [closeModal]);
  /** Nobody closes it while the cart moves, but it goes when another page comes over its own. */
  const close = () => {
    if (!isMoving || !navigation.isFocused()) closeModal();
  };

  if (!shopRedirect) return null;
  return (
    <Modal isVisible={isModalOpen} onClose={close}>
      <Modal.Header>
        <Modal.Title>{t('screens.cart.redirect.headline', { country: country ?? '' })}</Modal.Title>
      </Modal.Header>
      <Modal.Subtitle>{t('screens.cart.redirect.description')}</Modal.Subtitle>
      <Modal.Bottom>
        <Modal.Cancel title={t('general.cancel')} onPress={closeModal} isDisabled={isMoving} />
        <Modal.Submit title={t('general.continue')} onPress={move} isLoading={isMoving} />
      </Modal.Bottom>
    </Modal>
  );
}
