import { useUnchanged } from 'core-hooks';
import { createContext, type Dispatch, type ReactNode, useContext, useEffect, useReducer } from 'react';

import { actionSyncState } from './actions';
import { type MultiSelectAction, type MultiSelectState, reducer } from './reducer';

// Apart from each other, so that what only changes the state isn't drawn again with it.
const StateContext = createContext<MultiSelectState | null>(null);
const DispatchContext = createContext<Dispatch<MultiSelectAction> | null>(null);

export function useMultiSelectState() {
  const state = useContext(StateContext);
  if (!state) throw new Error('useMultiSelectState must be used within a MultiSelectProvider');
  return state;
}

export function useMultiSelectDispatch() {
  const dispatch = useContext(DispatchContext);
  if (!dispatch) throw new Error('useMultiSelectDispatch must be used within a MultiSelectProvider');
  return dispatch;
}

interface Props {
  /** The keys of what the cart holds. */
  selected: string[];
  children: ReactNode;
}

/** Holds the choice that shoppers see: ahead of the cart while a change is under way, else the same. */
export function MultiSelectProvider({ selected, children }: Props) {
  const [state, dispatch] = useReducer(reducer, { selected, fetching: [], isLoading: [] });

  // Only another content counts: any redraw in the middle of a change would bring the old choice back.
  const held = useUnchanged(selected);
  useEffect(() => actionSyncState(dispatch, { selected: held }), [held]);

  return (
    <DispatchContext.Provider value={dispatch}>
      <StateContext.Provider value={state}>{children}</StateContext.Provider>
    </DispatchContext.Provider>
  );
}
