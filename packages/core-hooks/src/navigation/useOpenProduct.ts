import type { StackName } from 'core-navigation';

import { useStacksWithDetails } from './useStacksWithDetails';

interface Product {
  id: string;
  /** Shown while the product's screen loads. */
  image?: string;
}

/** Opens products in the tab stack of the list that shows them. For the list to call, not for each of its cards. */
export function useOpenProduct() {
  const stacks = useStacksWithDetails();
  /** Gives false where the stack has no product screen. */
  return ({ id, image = '' }: Product, stack: StackName) => {
    stacks[stack]?.goProductDetail(id, stack, image);
    return stack in stacks;
  };
}
