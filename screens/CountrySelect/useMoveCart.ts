import {
  type CartQuery,
  CloneCartResult,
  gqlClient,
  queryClient,
  type ShopRedirect,
  showError,
  useCartQuery,
  useCloneMutation,
} from 'core-api';
import { countCart, useSendOnce } from 'core-hooks';
import { Routes } from 'core-routes';
import { AlertVariant, useAlertsStore, useUserStore } from 'core-stores';
import { switchShop } from 'core-ui';
import { Logger } from 'core-utils';
import { i18n } from 'locales';

const hasProducts = () => Boolean(queryClient.getQueryData<CartQuery>(useCartQuery.getKey())?.cart?.items?.length);

/** In the words of the shop that the app is in by then. */
const tellMissing = () =>
  useAlertsStore.getState().setAlert({
    message: i18n.t('screens.cart.title'),
    subMessage: i18n.t('screens.productDetail.soldout'),
    variant: AlertVariant.WARNING,
  });

/** Moves the app to the country's own shop together with the cart. Without it the app stays, and the shopper hears why. */
export function useMoveCart() {
  const { mutateAsync: clone } = useCloneMutation(gqlClient);
  const copyOnce = useSendOnce<string | null | undefined, string>();

  /** Tells whether the app has moved. */
  return async ({ cart: { id, token }, redirect }: ShopRedirect) => {
    let result: string | null | undefined;
    const copyCart = async () => {
      // This is the new shop already. A copy whose answer got lost shows in its cart.
      const before = await countCart();
      const isCopied = async () =>
        useUserStore.getState().id === redirect.shopId.id && (await countCart()) > before && CloneCartResult.All;
      result = await copyOnce(
        async () => (await clone({ id, token })).CartOps?.clone?.result,
        isCopied,
        (found) => found,
      );
      const isLost = result === CloneCartResult.Failed || (result === CloneCartResult.Nothing && hasProducts());
      if (isLost) throw new Error(`The cart can't be copied: ${result}`);
    };
    try {
      await switchShop(redirect.shopId, Routes.CART_COUNTRY_SELECT, copyCart);
    } catch (error) {
      Logger.sentry.captureException(error);
      if (result === CloneCartResult.Nothing) tellMissing();
      else showError(error);
      return false;
    }
    if (result === CloneCartResult.Partial) tellMissing();
    return true;
  };
}
