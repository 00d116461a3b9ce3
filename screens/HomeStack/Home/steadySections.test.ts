import { act, renderHook } from '@testing-library/react-native';
import type { ViewToken } from 'react-native';

import { createSectionInspiration, createSectionOutfits, type HomeSection } from './sectionBuilder';
import { getKeys, holdBack, useSteadySections } from './steadySections';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
}));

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

it('what is held back comes once the shopper has moved on', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(useSteadySections, { initialProps: [outfits, inspiration] });
  const look = (...sections: HomeSection[]) =>
    act(() => {
      const viewableItems = sections.map((section) => ({ key: keyOf(section) }) as ViewToken);
      result.current.inSight.onViewableItemsChanged({ viewableItems });
    });
  look(outfits, inspiration);
  rerender([outfits, seen, inspiration]);
  act(() => jest.runAllTimers());
  expect(result.current.shown).not.toContain(seen);
  look(inspiration);
  act(() => jest.runAllTimers());
  expect(result.current.shown).toContain(seen);
});
