import { createContext, type RefObject, useContext } from 'react';
import type { UseFormReturn } from 'react-hook-form';

/** The contact form while its step is open. The checkout's footer sends it. */
export type ShippingForm = RefObject<UseFormReturn | null>;

export const ShippingFormContext = createContext<ShippingForm>({ current: null });

export const useShippingForm = () => useContext(ShippingFormContext);
