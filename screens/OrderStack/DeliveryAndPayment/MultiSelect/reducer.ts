/** What is chosen in the sections of the delivery step, and what of it is still on its way to the shop. */
export interface MultiSelectState {
  /** The keys of the chosen options, of all sections together. */
  selected: string[];
  /** The keys of options whose change the shop has not answered yet. */
  fetching: string[];
  /** Sections whose options are about to be replaced. */
  isLoading: string[];
}

/** "all" takes the whole selection as one: with another carrier the payment has to be chosen anew. */
export type Mode = 'all' | 'single';

export type MultiSelectAction =
  | { type: 'select_option' | 'remove_option'; id: string; mode: Mode }
  | { type: 'set_fetching_option' | 'remove_fetching_option'; id: string }
  | { type: 'set_loading' | 'remove_loading'; variant: string }
  | { type: 'sync_state'; selected: string[] };

const add = (list: string[], entry: string) => (list.includes(entry) ? list : [...list, entry]);
const drop = (list: string[], entry: string) => list.filter((other) => other !== entry);

export function reducer(state: MultiSelectState, action: MultiSelectAction): MultiSelectState {
  const { selected, fetching, isLoading } = state;
  switch (action.type) {
    case 'select_option':
      if (selected.includes(action.id)) return state;
      return {
        ...state,
        selected: action.mode === 'all' ? [action.id] : [...selected, action.id],
        fetching: add(fetching, action.id),
      };
    case 'remove_option':
      return {
        ...state,
        selected: action.mode === 'all' ? [] : drop(selected, action.id),
        fetching: add(fetching, action.id),
      };
    case 'set_fetching_option':
      return { ...state, fetching: add(fetching, action.id) };
    case 'remove_fetching_option':
      return { ...state, fetching: drop(fetching, action.id) };
    case 'set_loading':
      return { ...state, isLoading: add(isLoading, action.variant) };
    case 'remove_loading':
      return { ...state, isLoading: drop(isLoading, action.variant) };
    case 'sync_state':
      return { ...state, selected: action.selected };
  }
}
