import {
  type CartQuery,
  type CheckoutQuery,
  createQueuedEdits,
  queryClient,
  useCartQuery,
  useCheckoutQuery,
} from 'core-api';

/** Changes of the cart. They take turns, and whatever orders the cart waits for them. */
export const cartEdits = createQueuedEdits<CartQuery>('cart', useCartQuery.getKey());

/** What the shop says to a change stands under the name of the operation. */
export interface CartAnswer {
  CartOps?: { [operation: string]: Partial<CartQuery & CheckoutQuery> | null | undefined } | null;
}

export const readCartAnswer = ({ CartOps }: CartAnswer) => Object.values(CartOps ?? {})[0] ?? {};

/** The options of every mutation that gives the whole cart: all screens show it, and where none comes the shop is asked. */
export const inCartQueue = {
  scope: cartEdits.scope,
  onSuccess: (answer: CartAnswer) => {
    const { cart, checkout } = readCartAnswer(answer);
    if (cart) cartEdits.replace({ cart });
    else void cartEdits.settle();
    if (checkout) queryClient.setQueryData<CheckoutQuery>(useCheckoutQuery.getKey(), { checkout });
  },
  onError: () => {
    cartEdits.takeBack();
    void cartEdits.settle();
  },
};
