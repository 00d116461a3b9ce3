import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import {
  type AdditionalServicesQuery,
  type CartQuery,
  type CheckoutQuery,
  gqlClient,
  showError,
  useAddAdditionalServiceMutation,
  useAdditionalServicesQuery,
  useCartQuery,
  useCheckoutQuery,
  useRemoveAdditionalServiceMutation,
} from 'core-api';
import { Logger } from 'core-utils';

/** Changes of one scope are sent one after another, so that the server ends with the last one. */
const scope = { id: 'additional-services' };

const countChanges = (queries: QueryClient) =>
  queries.isMutating({ predicate: ({ options }) => options.scope?.id === scope.id });

/** The list as the server holds it, for as long as the cached one shows changes that it has not answered yet. */
const heldLists = new WeakMap<QueryClient, AdditionalServicesQuery>();

const mark = ({ checkout }: AdditionalServicesQuery, id: string, inCart: boolean): AdditionalServicesQuery => ({
  checkout: {
    ...checkout,
    additionalServices: checkout?.additionalServices?.map((service) =>
      service?.id === id ? { ...service, inCart } : service,
    ),
  },
});

function useOptions(inCart: boolean) {
  const queries = useQueryClient();
  const queryKey = useAdditionalServicesQuery.getKey();
  // While a later change is under way, the list already shows that one and must not flip back in between.
  const isLast = () => countChanges(queries) === 1;
  return {
    scope,
    onMutate: async ({ additionalService }: { additionalService: string }) => {
      await queries.cancelQueries({ queryKey });
      const shown = queries.getQueryData<AdditionalServicesQuery>(queryKey);
      if (!shown) return;
      if (!heldLists.has(queries)) heldLists.set(queries, shown);
      queries.setQueryData(queryKey, mark(shown, additionalService, inCart));
    },
    onSuccess: (_answer: unknown, { additionalService }: { additionalService: string }) => {
      const held = heldLists.get(queries);
      if (held) heldLists.set(queries, mark(held, additionalService, inCart));
    },
    onError: (error: Error) => {
      showError(error);
      if (isLast()) queries.setQueryData(queryKey, heldLists.get(queries));
    },
    onSettled: async () => {
      if (!isLast()) return;
      heldLists.delete(queries);
      await queries.invalidateQueries({ queryKey });
    },
  };
}

interface Answer {
  cart?: CartQuery['cart'];
  checkout?: CheckoutQuery['checkout'];
}

function keep(queries: QueryClient, { cart, checkout }: Answer) {
  if (cart) queries.setQueryData<CartQuery>(useCartQuery.getKey(), { cart });
  if (checkout) queries.setQueryData<CheckoutQuery>(useCheckoutQuery.getKey(), { checkout });
  const additionalServices = checkout?.additionalServices;
  if (additionalServices && countChanges(queries) === 0) {
    queries.setQueryData(useAdditionalServicesQuery.getKey(), { checkout: { additionalServices } });
  }
}

/** `onChange(id)` gives the handler of the switch that puts this service into the cart and takes it out. */
export function useUpdateAdditionalService() {
  const queries = useQueryClient();
  const add = useAddAdditionalServiceMutation(gqlClient, useOptions(true));
  const remove = useRemoveAdditionalServiceMutation(gqlClient, useOptions(false));

  const onChange = (id: string) => async (isWanted: boolean) => {
    const variables = { additionalService: id };
    try {
      const answer = isWanted
        ? (await add.mutateAsync(variables)).CartOps?.addAdditionalService
        : (await remove.mutateAsync(variables)).CartOps?.removeAdditionalService;
      if (answer) keep(queries, answer);
    } catch (error) {
      Logger.sentry.captureException(error);
    }
  };
  return { onChange };
}
