/*
 * Checks how a sheet's field treats values from its screen: late echoes of typed text are ignored,
 * while other values and leaving the field replace what stands there.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useOwnText } from './useOwnText';

it('keeps what is typed while former texts are still on their way back', () => {
  const change = jest.fn();
  const { result, rerender } = renderHook((value: string) => useOwnText({ value, onChangeText: change }), {
    initialProps: 'Hauptstr',
  });
  // Two letters are typed before the screen answers, so both texts are under way.
  act(() => result.current.type('Hauptstra'));
  act(() => result.current.type('Hauptstras'));
  expect(change).toHaveBeenLastCalledWith('Hauptstras');
  // The echo of the first letter arrives late. It is found among the texts under way, so the newer
  // one stays.
  rerender('Hauptstra');
  expect(result.current.text).toBe('Hauptstras');
  rerender('Hauptstras');
  expect(result.current.text).toBe('Hauptstras');

  // Nothing is under way any more, so an empty value counts as the screen's own change and clears
  // the field.
  rerender('');
  expect(result.current.text).toBe('');
});

it('shows what the screen made of the text once the field is left', () => {
  // The value stays at '12' throughout, as on a screen that refuses the letter. With no new value
  // to react to, only `follow` can bring the text back.
  const { result } = renderHook(() => useOwnText({ value: '12' }));
  act(() => result.current.type('12a'));
  expect(result.current.text).toBe('12a');
  act(() => result.current.follow());
  expect(result.current.text).toBe('12');
});
