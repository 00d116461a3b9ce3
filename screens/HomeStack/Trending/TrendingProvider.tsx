/*
 * Holds the place and the group whose chart is on the screen and shares them with the components
 * below. State and setter travel in two contexts, so a component that only dispatches is not
 * rendered again by a change of state.
 */
import { createContext, type Dispatch, type ReactNode, type SetStateAction, useContext, useState } from 'react';

/** The chart on the screen. */
export interface TrendingState {
  placeSlug: string;
  groupSlug: string;
}

type SetState = Dispatch<SetStateAction<TrendingState>>;

const StateContext = createContext<TrendingState | null>(null);
const DispatchContext = createContext<SetState | null>(null);

export function TrendingProvider({ defaultValues, children }: { defaultValues: TrendingState; children: ReactNode }) {
  // `defaultValues` counts on the first render only; later changes come through the dispatch.
  const [state, setState] = useState(defaultValues);
  return (
    <StateContext value={state}>
      <DispatchContext value={setState}>{children}</DispatchContext>
    </StateContext>
  );
}

export function useTrendingState() {
  const state = useContext(StateContext);
  if (!state) throw new Error('useTrendingState must be used within a TrendingProvider');
  return state;
}

export function useTrendingDispatch() {
  const dispatch = useContext(DispatchContext);
  if (!dispatch) throw new Error('useTrendingDispatch must be used within a TrendingProvider');
  return dispatch;
}

/**
 * The updater form keeps the other slug as it stands at that moment.
 */
export const actionSetPlaceSlug = (dispatch: SetState, placeSlug: string) =>
  dispatch((state) => ({ ...state, placeSlug }));
export const actionSetGroupSlug = (dispatch: SetState, groupSlug: string) =>
  dispatch((state) => ({ ...state, groupSlug }));
