import { createContext, type ReactNode, use } from 'react';

/** In points. */
export interface Geometry {
  /** One letter of the rail. */
  characterHeight: number;
  sectionItemHeight: number;
  sectionHeaderHeight: number;
  /** Of what the caller puts above the first letter. */
  listHeaderHeight: number;
}

const DEFAULTS: Geometry = { characterHeight: 16, sectionItemHeight: 50, sectionHeaderHeight: 40, listHeaderHeight: 0 };

const GeometryContext = createContext(DEFAULTS);

export const useAlphabetFlashListState = () => use(GeometryContext);

interface Props {
  defaultValues: Partial<Geometry>;
  children: ReactNode;
}

export function AlphabetFlashListProvider({ defaultValues, children }: Props) {
  const given = Object.entries(defaultValues).filter(([, value]) => value !== undefined);
  return <GeometryContext value={{ ...DEFAULTS, ...Object.fromEntries(given) }}>{children}</GeometryContext>;
}
