import { dayjs, foldText } from 'core-utils';

export const SectionType = { HEADER: 'section-header', ITEM: 'section-item' } as const;

export interface SectionHeader {
  type: typeof SectionType.HEADER;
  character: string;
}

export interface Named {
  name?: string | null;
}

export type SectionItem<Item> = Item & { type: typeof SectionType.ITEM };
export type SectionRow<Item> = SectionHeader | SectionItem<Item>;

type Typed = { type?: unknown } | null | undefined;

export const isSectionHeader = (row: Typed): row is SectionHeader => row?.type === SectionType.HEADER;
export const isSectionItem = <Item>(row: SectionRow<Item> | null | undefined): row is SectionItem<Item> =>
  row?.type === SectionType.ITEM;

/** Where names go that begin with no letter. */
const OTHERS = '#';

const getCharacter = (foldedName: string) => {
  const [first = ''] = foldedName;
  // Only letters have two cases.
  return first.toUpperCase() === first ? OTHERS : first.toUpperCase();
};

/** Adds what the search compares, once for all searches. */
export const prepare = <Item extends Named>(items: readonly Item[]) =>
  items.map((item) => ({ item, folded: foldText(item.name ?? '').trim() }));

/** The rows under their letters, in the order of the app's language, and the letters. */
export function createSections<Item extends Named>(prepared: ReturnType<typeof prepare<Item>>, search: string) {
  const wanted = foldText(search).trim();
  const groups = new Map<string, Item[]>();
  for (const { item, folded } of prepared) {
    if (!folded.includes(wanted)) continue;
    const character = getCharacter(folded);
    groups.set(character, [...(groups.get(character) ?? []), item]);
  }

  const { compare } = new Intl.Collator(dayjs.locale(), { numeric: true });
  const characters = [...groups.keys()].sort(
    (one, other) => Number(one === OTHERS) - Number(other === OTHERS) || compare(one, other),
  );
  const sections = characters.flatMap((character): SectionRow<Item>[] => [
    { type: SectionType.HEADER, character },
    ...(groups.get(character) ?? [])
      .sort((one, other) => compare(one.name ?? '', other.name ?? ''))
      .map((item) => ({ ...item, type: SectionType.ITEM })),
  ]);
  return { sections, characters };
}
