import { useUnchanged } from 'core-hooks';
import type { FilterBarState } from 'core-navigation';
import { createContext, type ReactNode, useContext } from 'react';

const Context = createContext<FilterBarState | null>(null);

interface Props {
  /** The listing that the bar belongs to. */
  defaultValues: FilterBarState;
  children: ReactNode;
}

export const FilterBarProvider = ({ defaultValues, children }: Props) => (
  <Context.Provider value={useUnchanged(defaultValues)}>{children}</Context.Provider>
);

export function useFilterBarState() {
  const state = useContext(Context);
  if (!state) throw new Error('useFilterBarState must be used within a FilterBarProvider');
  return state;
}
