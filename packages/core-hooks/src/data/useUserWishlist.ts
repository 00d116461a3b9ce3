import { customerListInputToMobileAddToWishlist } from 'core-analytics';
import {
  type CustomerListDataFragment,
  type CustomerListDetailInput,
  type CustomerListInput,
  type CustomerQuery,
  gqlClient,
  queryClient,
  showError,
  useCustomerListAddProductMutation,
  useCustomerListCreateMutation,
  useCustomerListDeleteMutation,
  useCustomerListRemoveProductMutation,
  useCustomerListUpdateMutation,
  useCustomerQuery,
  useInfiniteCustomerListsDetailQuery,
} from 'core-api';
import { deduplicateArrayString, isNonNullable } from 'core-utils';

type List = CustomerListDataFragment;

interface EditContext {
  /** The customer before the edit, to go back to. */
  previousData?: CustomerQuery;
  /** The list whose products were edited. */
  uuid?: string | null;
}

const customerKey = useCustomerQuery.getKey();

const getLists = (customer?: CustomerQuery) => customer?.viewer?.customerLists?.filter(isNonNullable);
const getProductIds = (list: List) => list.productIds?.filter(isNonNullable) ?? [];

/** Shows the edit at once; the server's answer follows. */
async function editLists(edit: (lists: List[]) => List[]): Promise<EditContext> {
  // A fetch that began before the edit would bring the old lists back.
  await queryClient.cancelQueries({ queryKey: customerKey });
  const previousData = queryClient.getQueryData<CustomerQuery>(customerKey);
  const lists = getLists(previousData);
  if (previousData?.viewer && lists) {
    const viewer = { ...previousData.viewer, customerLists: edit(lists) };
    queryClient.setQueryData<CustomerQuery>(customerKey, { ...previousData, viewer });
  }
  return { previousData };
}

async function editProducts(listId: string, edit: (productIds: string[]) => string[]): Promise<EditContext> {
  let uuid: EditContext['uuid'];
  const context = await editLists((lists) =>
    lists.map((list) => {
      if (list.id !== listId || !list.productIds) return list;
      uuid = list.uuid;
      return { ...list, productIds: deduplicateArrayString(edit(getProductIds(list))) };
    }),
  );
  return { ...context, uuid };
}

function undoEdit(error: unknown, _variables: unknown, context?: EditContext) {
  showError(error);
  // Whoever signed out in the meantime has nothing to go back to.
  queryClient.setQueryData<CustomerQuery>(customerKey, (current) => current && context?.previousData);
}

async function refreshDetail(variables: { uuid: string; page?: number }) {
  await queryClient.invalidateQueries({ queryKey: useInfiniteCustomerListsDetailQuery.getKey(variables) });
}

/** The last operation to end asks for all: before that, the server's lists lack the edits that are still under way. */
async function refreshCustomer() {
  const running = queryClient.isMutating({
    predicate: ({ options }) => String(options.mutationKey?.[0]).startsWith('customerList'),
  });
  if (running <= 1) await queryClient.invalidateQueries({ queryKey: customerKey });
}

async function refreshProducts(_answer: unknown, _error: unknown, _variables: unknown, context?: EditContext) {
  if (context?.uuid) await refreshDetail({ uuid: context.uuid });
  await refreshCustomer();
}

/** The customer's wishlists, and the operations on them. Edits show at once and are undone when the server refuses. */
export function useUserWishlist({ onSuccess }: { onSuccess?: (answer: unknown) => void } = {}) {
  const { data } = useCustomerQuery(gqlClient);
  const customerLists = getLists(data);
  const ids = deduplicateArrayString(customerLists?.flatMap(getProductIds) ?? []);

  const add = useCustomerListAddProductMutation<EditContext>(gqlClient, {
    onMutate: ({ input }) => editProducts(input.id, (productIds) => [...productIds, input.productId]),
    onSuccess,
    onError: undoEdit,
    onSettled: refreshProducts,
  });
  const remove = useCustomerListRemoveProductMutation<EditContext>(gqlClient, {
    onMutate: ({ input }) => editProducts(input.id, (productIds) => productIds.filter((id) => id !== input.productId)),
    onSuccess,
    onError: undoEdit,
    onSettled: refreshProducts,
  });
  const deletion = useCustomerListDeleteMutation<EditContext>(gqlClient, {
    onMutate: ({ id }) => editLists((lists) => lists.filter((list) => list.id !== id)),
    onSuccess,
    onError: undoEdit,
    onSettled: refreshCustomer,
  });
  const update = useCustomerListUpdateMutation(gqlClient, {
    onSuccess,
    onError: showError,
    onSettled: refreshCustomer,
  });
  const create = useCustomerListCreateMutation(gqlClient, {
    onSuccess,
    onError: showError,
    onSettled: refreshCustomer,
  });

  const actions = {
    addProduct: (input: CustomerListInput) => {
      customerListInputToMobileAddToWishlist(input);
      add.mutate({ input });
    },
    removeProduct: (input: CustomerListInput) => remove.mutate({ input }),
    deleteWishlist: (id: string) => deletion.mutate({ id }),
    /** Never fails: the user has been told. */
    updateWishlist: async (id: string, input: CustomerListDetailInput, uuid?: string | null) => {
      await update.mutateAsync({ id, input }).catch(() => {});
      if (uuid) await refreshDetail({ page: 1, uuid });
    },
    /** Gives the server's answer. A failure reaches the caller after the user has been told. */
    createWishlist: async (input: CustomerListDetailInput, productId?: string, uuid?: string | null) => {
      const answer = await create.mutateAsync({ input, productId });
      if (uuid) await refreshDetail({ page: 1, uuid });
      return answer;
    },
  };

  const isLoading = [add, remove, deletion, update, create].some(({ isPending }) => isPending);
  return [{ customerLists, ids, isLoading }, actions] as const;
}
