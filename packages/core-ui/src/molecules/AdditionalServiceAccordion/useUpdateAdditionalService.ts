import {
  type AdditionalServicesQuery,
  createQueuedEdits,
  gqlClient,
  showError,
  useAddAdditionalServiceMutation,
  useAdditionalServicesQuery,
  useRemoveAdditionalServiceMutation,
} from 'core-api';
import { type CartAnswer, inCartQueue, readCartAnswer } from 'core-hooks';
import { Logger } from 'core-utils';

const changes = [useAddAdditionalServiceMutation, useRemoveAdditionalServiceMutation].map(({ getKey }) => getKey()[0]);

/** They wait for all changes of the cart, but no other one touches the list of services. */
const serviceEdits = createQueuedEdits<AdditionalServicesQuery>(
  inCartQueue.scope.id,
  useAdditionalServicesQuery.getKey(),
  ({ options }) => changes.includes(options.mutationKey?.[0]),
);

interface Variables {
  additionalService: string;
}

const mark =
  ({ additionalService: id }: Variables, inCart: boolean) =>
  ({ checkout }: AdditionalServicesQuery): AdditionalServicesQuery => ({
    checkout: {
      ...checkout,
      additionalServices: checkout?.additionalServices?.map((service) =>
        service?.id === id ? { ...service, inCart } : service,
      ),
    },
  });

const createOptions = (inCart: boolean) => ({
  scope: inCartQueue.scope,
  onMutate: (variables: Variables) => serviceEdits.edit(mark(variables, inCart)),
  onSuccess: (answer: CartAnswer, variables: Variables) => {
    inCartQueue.onSuccess(answer);
    serviceEdits.confirm(mark(variables, inCart));
    const { additionalServices } = readCartAnswer(answer).checkout ?? {};
    if (additionalServices) serviceEdits.replace({ checkout: { additionalServices } });
  },
  onError: (error: Error) => {
    inCartQueue.onError();
    serviceEdits.takeBack();
    showError(error);
  },
  onSettled: () => void serviceEdits.settle(),
});

/** `onChange(id)` gives the handler of the switch that puts this service into the cart and takes it out. */
export function useUpdateAdditionalService() {
  const add = useAddAdditionalServiceMutation(gqlClient, createOptions(true));
  const remove = useRemoveAdditionalServiceMutation(gqlClient, createOptions(false));

  const onChange = (id: string) => async (isWanted: boolean) => {
    try {
      await (isWanted ? add : remove).mutateAsync({ additionalService: id });
    } catch (error) {
      Logger.sentry.captureException(error);
    }
  };
  return { onChange };
}
