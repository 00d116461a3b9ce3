import {
  type AdditionalServicesQuery,
  type CartQuery,
  type CheckoutQuery,
  gqlClient,
  queryClient,
  showError,
  useAddAdditionalServiceMutation,
  useAdditionalServicesQuery,
  useRemoveAdditionalServiceMutation,
} from 'core-api';
import { cartEdits, keepCheckout } from 'core-hooks';
import { Logger } from 'core-utils';

const queryKey = useAdditionalServicesQuery.getKey();
const changes = [useAddAdditionalServiceMutation, useRemoveAdditionalServiceMutation].map(({ getKey }) => getKey());

// While a later change is under way, the list already shows that one and must not flip back in between.
const isLast = () => changes.reduce((sum, mutationKey) => sum + queryClient.isMutating({ mutationKey }), 0) === 1;

/** The list as the server holds it, for as long as the cached one shows changes that it has not answered yet. */
let held: AdditionalServicesQuery | undefined;

const mark = ({ checkout }: AdditionalServicesQuery, id: string, inCart: boolean): AdditionalServicesQuery => ({
  checkout: {
    ...checkout,
    additionalServices: checkout?.additionalServices?.map((service) =>
      service?.id === id ? { ...service, inCart } : service,
    ),
  },
});

interface Answer {
  cart?: CartQuery['cart'];
  checkout?: CheckoutQuery['checkout'];
}

function keep({ cart, checkout }: Answer) {
  if (cart) cartEdits.replace({ cart });
  void keepCheckout({ checkout });
  const additionalServices = checkout?.additionalServices;
  if (additionalServices && isLast()) queryClient.setQueryData(queryKey, { checkout: { additionalServices } });
}

const createOptions = <Data>(inCart: boolean, read: (answer: Data) => Answer | null | undefined) => ({
  scope: cartEdits.scope,
  onMutate: async ({ additionalService }: { additionalService: string }) => {
    await queryClient.cancelQueries({ queryKey });
    const shown = queryClient.getQueryData<AdditionalServicesQuery>(queryKey);
    if (!shown) return;
    held ??= shown;
    queryClient.setQueryData(queryKey, mark(shown, additionalService, inCart));
  },
  onSuccess: (answer: Data, { additionalService }: { additionalService: string }) => {
    held &&= mark(held, additionalService, inCart);
    keep(read(answer) ?? {});
  },
  onError: (error: Error) => {
    showError(error);
    if (isLast()) queryClient.setQueryData(queryKey, held);
  },
  onSettled: async () => {
    void cartEdits.settle();
    if (!isLast()) return;
    held = undefined;
    await queryClient.invalidateQueries({ queryKey });
  },
});

/** `onChange(id)` gives the handler of the switch that puts this service into the cart and takes it out. */
export function useUpdateAdditionalService() {
  const add = useAddAdditionalServiceMutation(
    gqlClient,
    createOptions(true, ({ CartOps }) => CartOps?.addAdditionalService),
  );
  const remove = useRemoveAdditionalServiceMutation(
    gqlClient,
    createOptions(false, ({ CartOps }) => CartOps?.removeAdditionalService),
  );

  const onChange = (id: string) => async (isWanted: boolean) => {
    try {
      await (isWanted ? add : remove).mutateAsync({ additionalService: id });
    } catch (error) {
      Logger.sentry.captureException(error);
    }
  };
  return { onChange };
}
