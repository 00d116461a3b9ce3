import { act, renderHook } from '@testing-library/react-native';
import { useUpdateStickyHeaders } from '../layout/useUpdateStickyHeaders';
import { useBoolean } from './useBoolean';
import { useLifecycles } from './useLifecycles';
import { useMount } from './useMount';
import { usePrevious } from './usePrevious';
import { useUnmount } from './useUnmount';

it('a switch toggles on presses and takes booleans as they are', () => {
  const { result } = renderHook(() => useBoolean());
  const values = [undefined, {}, false, true, true].map((argument) => {
    act(() => result.current[1](argument));
    return result.current[0];
  });
  expect(values).toEqual([true, false, false, true, true]);
});

it('mounting and unmounting functions run once, the latest one at the end', () => {
  const calls: string[] = [];
  const unmountLast = () => calls.push('other unmounted');
  const { rerender, unmount } = renderHook(
    ({ name }: { name: string }) => {
      useMount(() => calls.push(`${name} mounted`));
      useUnmount(() => calls.push(`${name} unmounted`));
      useLifecycles(unmountLast);
      return usePrevious(name);
    },
    { initialProps: { name: 'a' } },
  );
  rerender({ name: 'b' });
  rerender({ name: 'c' });
  unmount();
  expect(calls).toEqual(['a mounted', 'other unmounted', 'c unmounted']);
});

it('the previous value is that of the last render, also an unchanged one', () => {
  const { result, rerender } = renderHook(({ value }: { value: number }) => usePrevious(value), {
    initialProps: { value: 1 },
  });
  const seen = [2, 2, 3].map((value) => {
    rerender({ value });
    return result.current;
  });
  expect(seen).toEqual([1, 2, 2]);
});

it('sticky headers go away for a moment when they are updated', () => {
  const seen: unknown[] = [];
  const { result, rerender } = renderHook(
    ({ items }: { items: string[] }) => {
      const headers = useUpdateStickyHeaders(items, (item, index) => (item === 'title' ? index : null));
      seen.push(headers.stickyHeaderIndices);
      return headers;
    },
    { initialProps: { items: ['title', 'row', 'title'] } },
  );
  expect(result.current.stickyHeaderIndices).toEqual([0, 2]);
  rerender({ items: ['row', 'title'] });
  expect(result.current.stickyHeaderIndices).toEqual([0, 2]);
  seen.length = 0;
  act(() => result.current.updateStickyHeaders());
  expect(seen[0]).toEqual([]);
  expect(result.current.stickyHeaderIndices).toEqual([1]);
});
