import type { CustomizationDataFragment, CustomizationFieldInput } from 'core-api';
import type { StackName } from 'core-navigation';
import type { Ref } from 'react';

export type CustomizationResult =
  | { type: 'success'; data: CustomizationFieldInput[] }
  /** The form shows what is wrong. */
  | { type: 'error'; data: null };

/** How the cart asks for the print. */
export interface CustomizationHandle {
  onSubmit: () => Promise<CustomizationResult | undefined>;
  /** Empties the form and its preview. */
  clear: () => void;
}

interface Props {
  customization: CustomizationDataFragment;
  stack: StackName;
  ref?: Ref<CustomizationHandle>;
}

export const Customization = (_: Props) => null;
