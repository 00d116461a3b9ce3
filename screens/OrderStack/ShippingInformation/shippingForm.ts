import { createContext, type RefObject, useContext } from 'react';
import type { UseFormReturn } from 'react-hook-form';

/** The contact form while its step is open. The checkout's footer sends it. */
export type ShippingForm = RefObject<UseFormReturn | null>;

export const ShippingFormContext = createContext<ShippingForm>({ current: null });

export const useShippingForm = () => useContext(ShippingFormContext);

/** The contact form as it was left by somebody who went a step back: what was typed stands there again afterwards. */
export interface Draft {
  /** Where the order went. Addresses look different elsewhere. */
  country: string | null | undefined;
  values: Record<string, unknown>;
  /** Those of the values that the shop had filled in. */
  written: Record<string, unknown>;
}

export const DraftContext = createContext<RefObject<Draft | null>>({ current: null });
