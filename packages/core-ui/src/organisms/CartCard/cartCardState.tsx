import { createContext, type ReactNode, useContext } from 'react';

type Field<Value> = Value | null;

/** A line of a cart or of an order, as its card reads it. */
export interface CartCardProduct {
  id?: Field<string>;
  image?: Field<string>;
  name?: Field<string>;
  category?: Field<string>;
  attributes?: Field<{ name?: Field<string>; value?: Field<string> }[]>;
  count?: Field<number>;
  /** The price of one piece. */
  amount?: Field<number>;
  currency?: Field<string>;
  /** The price before the sale. */
  saleAmount?: Field<number>;
  saleCurrency?: Field<string>;
  salePercentage?: Field<number>;
  unit?: Field<string>;
  variantId?: Field<string>;
  customizationSessionId?: Field<number>;
  notes?: Field<{ content?: Field<string> }[]>;
}

const CartCardContext = createContext<CartCardProduct | undefined>(undefined);

export const CartCardProvider = ({ state, children }: { state?: CartCardProduct; children: ReactNode }) => (
  <CartCardContext value={state}>{children}</CartCardContext>
);

export function useCartCardState() {
  const state = useContext(CartCardContext);
  if (!state) throw new Error('useCartCardState must be used within a CartCardProvider');
  return state;
}
