import { createSectionInspiration, createSectionOutfits, type HomeSection } from './sectionBuilder';
import { getKeys, holdBack } from './steadySections';

const outfits = createSectionOutfits();
const inspiration = createSectionInspiration();
const seen = { ...outfits, type: 5 } as HomeSection;
const keyOf = (section: HomeSection) => getKeys([section])[0] ?? '';

it.each([
  ['above what is in sight', [outfits, inspiration], [inspiration], true],
  ['between two rows of which one is in sight', [outfits, inspiration], [outfits], true],
  ['between two rows in sight', [outfits, inspiration], [outfits, inspiration], false],
  ['at the end', [outfits], [outfits], true],
])('a late section %s', (_, shown, inSight, isAdded) => {
  const next = [outfits, seen, ...(shown.length > 1 ? [inspiration] : [])];
  expect(holdBack(next, shown, inSight.map(keyOf)).includes(seen)).toBe(isAdded);
});

it('rows in sight that are there already stay, and may go', () => {
  const keys = [outfits, seen, inspiration].map(keyOf);
  expect(holdBack([outfits, seen, inspiration], [outfits, seen, inspiration], keys)).toHaveLength(3);
  expect(holdBack([outfits, inspiration], [outfits, seen, inspiration], keys)).toHaveLength(2);
});
