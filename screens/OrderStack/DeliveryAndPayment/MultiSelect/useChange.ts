import {
  type CartDataFragment,
  type CartQuery,
  type CheckoutQuery,
  queryClient,
  showError,
  useCartQuery,
  useChangeCarrierMutation,
  useChangePaymentMutation,
} from 'core-api';
import { keepCheckout } from 'core-hooks';
import { Logger } from 'core-utils';

import {
  actionRemoveFetchingOption,
  actionRemoveLoading,
  actionRemoveOption,
  actionSelectOption,
  actionSetLoading,
  actionSyncState,
} from './actions';
import { createKey, readChoice, type Section } from './keys';
import { useMultiSelectDispatch } from './MultiSelectProvider';

/** What the shopper chooses from the cards themselves. */
type Choice = Exclude<Section, 'countries'>;

export interface Option {
  id: string;
  isSelected: boolean;
}

interface Change {
  send: () => Promise<Partial<CartQuery & CheckoutQuery> | null | undefined>;
  /** Tells analytics of a new choice. */
  report: (cart: CartDataFragment) => void;
}

const cartKey = useCartQuery.getKey();
const readCart = () => queryClient.getQueryData<CartQuery>(cartKey)?.cart;

const changes = [useChangeCarrierMutation, useChangePaymentMutation].map(({ getKey }) => getKey());
const isChanging = () => changes.some((mutationKey) => queryClient.isMutating({ mutationKey }) > 0);

/** Without a carrier there is nothing to pay for either. */
const dropFrom = (cart: CartDataFragment, section: Choice) =>
  section === 'carrier'
    ? { ...cart, selectedCarrier: null, selectedPayment: null }
    : { ...cart, selectedPayment: null };

/** Chooses an option, or drops it when it is chosen: at once for the shopper, then at the shop. */
export function useChange(section: Choice) {
  const dispatch = useMultiSelectDispatch();
  const mode = section === 'carrier' ? 'all' : 'single';

  return async ({ id, isSelected }: Option, { send, report }: Change) => {
    if (!id) return Logger.sentry.captureMessage(`MultiSelect: a ${section} has no id`);
    // The shop could take two changes in any order.
    if (isChanging()) return;
    const key = createKey(section, id);
    const former = readCart();
    const changeOption = isSelected ? actionRemoveOption : actionSelectOption;
    changeOption(dispatch, { id: key, mode });
    if (section === 'carrier' && !isSelected) actionSetLoading(dispatch, { variant: 'payment' });
    // The footer must not lead on with what is about to go.
    if (isSelected && former) await keepCheckout({ cart: dropFrom(former, section) });
    try {
      const answer = await send();
      await keepCheckout(answer ?? {});
      if (!isSelected && answer?.cart) report(answer.cart);
    } catch (error) {
      showError(error);
      await keepCheckout({ cart: former });
      await queryClient.invalidateQueries({ queryKey: cartKey });
    }
    actionSyncState(dispatch, { selected: readChoice(readCart()) });
    actionRemoveFetchingOption(dispatch, { id: key });
    actionRemoveLoading(dispatch, { variant: 'payment' });
  };
}
