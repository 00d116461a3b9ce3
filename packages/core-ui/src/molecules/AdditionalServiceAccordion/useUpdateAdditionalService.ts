import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import {
  type AdditionalServicesQuery,
  type CartQuery,
  type CheckoutQuery,
  catchError,
  gqlClient,
  useAddAdditionalServiceMutation,
  useAdditionalServicesQuery,
  useCartQuery,
  useCheckoutQuery,
  useRemoveAdditionalServiceMutation,
} from 'core-api';
import { useAlertsStore } from 'core-stores';
import { Logger } from 'core-utils';

interface Context {
  input: string;
  previousData: AdditionalServicesQuery | null;
}

/** Changes of one scope are sent one after another, so that the server ends with the last one. */
const scope = { id: 'additional-services' };

const countChanges = (queries: QueryClient) =>
  queries.isMutating({ predicate: ({ options }) => options.scope?.id === scope.id });

/** Puts the service into the cached list, or takes it out, before the server has answered. */
async function edit(queries: QueryClient, id: string, inCart: boolean): Promise<Context> {
  const queryKey = useAdditionalServicesQuery.getKey();
  try {
    await queries.cancelQueries({ queryKey });
    const previousData = queries.getQueryData<AdditionalServicesQuery>(queryKey);
    if (!previousData) return { input: id, previousData: null };
    const { checkout } = previousData;
    const additionalServices = checkout?.additionalServices?.map((service) =>
      service?.id === id ? { ...service, inCart } : service,
    );
    queries.setQueryData(queryKey, { checkout: { ...checkout, additionalServices } });
    return { input: id, previousData };
  } catch {
    return { input: id, previousData: null };
  }
}

function useOptions(inCart: boolean) {
  const queries = useQueryClient();
  const queryKey = useAdditionalServicesQuery.getKey();
  // While a later change is under way, the list already shows that one and must not flip back in between.
  const isLast = () => countChanges(queries) === 1;
  return {
    scope,
    onMutate: ({ additionalService }: { additionalService: string }) => edit(queries, additionalService, inCart),
    onError: (error: Error, _variables: unknown, context?: Context) => {
      catchError(useAlertsStore.getState().setAlert)(error);
      if (context?.previousData && isLast()) queries.setQueryData(queryKey, context.previousData);
    },
    onSettled: async () => {
      if (isLast()) await queries.invalidateQueries({ queryKey });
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
  const add = useAddAdditionalServiceMutation<Context>(gqlClient, useOptions(true));
  const remove = useRemoveAdditionalServiceMutation<Context>(gqlClient, useOptions(false));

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
