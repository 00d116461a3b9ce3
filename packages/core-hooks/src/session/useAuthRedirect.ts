import { type CustomerDataFragment, gqlClient, queryClient, showError, useCustomerQuery } from 'core-api';
import type { AuthRedirect } from 'core-navigation';
import { AuthRedirectType, Routes } from 'core-routes';
import { ProductActionType, productStore, useSaveMyBrandsStore, useSaveMySizesStore, useUserStore } from 'core-stores';
import { Logger } from 'core-utils';

import { navigate } from '../navigation/moves';
import { useAppNavigation } from '../navigation/useAppNavigation';
import { useStackSaveMySizes } from '../navigation/useStackSaveMySizes';
import { createSavedBrands, createSavedSizes } from './savedChoices';

/** Opens an editor with what the customer has saved: without that, saving would take their choices for removed. */
async function openEditor(fill: (customer: CustomerDataFragment) => void, open: () => void) {
  try {
    const answer = await useCustomerQuery.fetcher(gqlClient)();
    if (!answer.viewer) throw new Error('There is no customer to edit');
    fill(answer.viewer);
    queryClient.setQueryData(useCustomerQuery.getKey(), answer);
  } catch (error) {
    Logger.sentry.captureException(error);
    showError(error);
    return;
  }
  open();
}

/** Finishes what a guest had begun when they were asked to sign in. Never fails: the shopper has been told. */
export function useAuthRedirect() {
  const navigation = useAppNavigation();
  const { goMySizes } = useStackSaveMySizes();

  return async ({ type, stack, productId = '', payload }: AuthRedirect) => {
    switch (type) {
      case AuthRedirectType.SAVE_MY_BRANDS:
        return openEditor(
          ({ brands }) => useSaveMyBrandsStore.getState().setInitialBrands(createSavedBrands(brands)),
          () => navigate(navigation, Routes.SAVE_MY_BRANDS, { stack }),
        );
      case AuthRedirectType.SAVE_MY_SIZES:
        return openEditor(
          ({ sizes }) => useSaveMySizesStore.getState().setInitialSizes(createSavedSizes(sizes)),
          () => goMySizes({ stack }),
        );
      case AuthRedirectType.STOCK_ALERT:
        productStore.getState().StockAlert.dispatch({ ...payload, type: ProductActionType.SELECT_SIZE });
        return navigate(navigation, Routes.STOCK_ALERT, { productId });
      case AuthRedirectType.HOME:
        return useUserStore.getState().setIntroductionSeen(true);
      default:
        // Links can carry anything.
        return Logger.sentry.captureMessage(`Unknown redirect after a sign-in - ${type satisfies never}`);
    }
  };
}
