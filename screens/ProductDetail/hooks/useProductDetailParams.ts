import { useParams } from 'core-hooks';
import { Logger } from 'core-utils';
import { useEffect } from 'react';

/**
 * What the product's screen was opened with, in whichever stack. Its sections ask for it themselves. Sheets are drawn
 * outside of the screen: what they need of it has to be handed to them.
 */
export function useProductDetailParams() {
  const { productId, stack, imageUrl } = useParams('TrovanaProductDetail');
  useEffect(() => {
    if (!productId) Logger.sentry.captureMessage('Detail Detail Params: Detail ID is not defined');
    if (!stack) Logger.sentry.captureMessage('Detail Detail Params: Stack is not defined');
  }, [productId, stack]);
  return { productId, stack: stack ?? 'Home', imageUrl };
}
