import type { Dispatch } from 'react';

import type { Mode, MultiSelectAction, MultiSelectState } from './reducer';

type Send = Dispatch<MultiSelectAction>;

/** Chooses an option before the shop has answered, and marks it as on its way. */
export const actionSelectOption = (dispatch: Send, option: { id: string; mode?: Mode }) =>
  dispatch({ type: 'select_option', mode: 'all', ...option });

/** Drops an option before the shop has answered, and marks it as on its way. */
export const actionRemoveOption = (dispatch: Send, option: { id: string; mode?: Mode }) =>
  dispatch({ type: 'remove_option', mode: 'all', ...option });

export const actionSetFetchingOption = (dispatch: Send, option: { id: string }) =>
  dispatch({ type: 'set_fetching_option', ...option });

export const actionRemoveFetchingOption = (dispatch: Send, option: { id: string }) =>
  dispatch({ type: 'remove_fetching_option', ...option });

export const actionSetLoading = (dispatch: Send, section: { variant: string }) =>
  dispatch({ type: 'set_loading', ...section });

export const actionRemoveLoading = (dispatch: Send, section: { variant: string }) =>
  dispatch({ type: 'remove_loading', ...section });

/** Takes over what the cart holds. */
export const actionSyncState = (dispatch: Send, state: Pick<MultiSelectState, 'selected'>) =>
  dispatch({ type: 'sync_state', ...state });
