import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { Firebase } from 'core-services';
import { AppState, type ViewToken } from 'react-native';

import { useOnViewableItemsChanged } from './promotions';
import { createSectionInspiration, createSectionOutfits, type HomeSection } from './sectionBuilder';

const logEvent = jest.spyOn(Firebase.Analytics, 'logEvent').mockResolvedValue(undefined);

const token = (item: HomeSection, index: number, isViewable = true): ViewToken<HomeSection> => ({
  item,
  index,
  isViewable,
  key: String(index),
});

it('reports a section once, until the shopper has left the app', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { result } = renderHook(useOnViewableItemsChanged, { wrapper: NavigationContainer });
  const see = (...viewableItems: ViewToken<HomeSection>[]) => result.current({ viewableItems });
  const inspiration = token(createSectionInspiration(), 9);

  see(token(createSectionOutfits(), 8), token(createSectionInspiration(), 9, false));
  expect(logEvent).not.toHaveBeenCalled();
  see(inspiration);
  see(inspiration, token(createSectionOutfits(), 10));
  expect(logEvent.mock.calls).toEqual([
    ['view_promotion', expect.objectContaining({ creative_name: 'Inspiration', creative_slot: 9 })],
  ]);

  act(() => {
    for (const [, tell] of listen.mock.calls) tell('inactive');
  });
  see(inspiration);
  expect(logEvent).toHaveBeenCalledTimes(2);
});
