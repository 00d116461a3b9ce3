import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { act, renderHook } from '@testing-library/react-native';

import { usePresentation } from './usePresentation';

const present = jest.fn();
const dismiss = jest.fn();
const onDismiss = jest.fn();

function call() {
  const hook = renderHook((isOpen: boolean) => usePresentation(isOpen, onDismiss), { initialProps: false });
  hook.result.current.sheet.current = { present, dismiss } as unknown as BottomSheetModal;
  hook.rerender(true);
  const arrive = () => {
    hook.result.current.arrive();
    jest.runAllTimers();
  };
  return { ...hook, arrive };
}

beforeEach(() => jest.useFakeTimers().clearAllMocks());

it('opens again when that is wanted while the sheet still closes', () => {
  const { rerender, result, arrive } = call();
  arrive();
  rerender(false);
  rerender(true);
  expect(present).toHaveBeenCalledTimes(1);
  act(() => result.current.finish());
  expect(present).toHaveBeenCalledTimes(2);
  expect(onDismiss).not.toHaveBeenCalled();
});

it('is not dismissed a second time after a gesture has closed it', () => {
  const { rerender, result, arrive } = call();
  arrive();
  act(() => result.current.finish());
  expect(onDismiss).toHaveBeenCalledTimes(1);
  rerender(false);
  expect(dismiss).not.toHaveBeenCalled();
  rerender(true);
  expect(present).toHaveBeenCalledTimes(2);
});

it('tells nobody who has closed it that it is closed, as another sheet may be open by then', () => {
  const { rerender, result, arrive } = call();
  arrive();
  rerender(false);
  act(() => result.current.finish());
  expect(onDismiss).not.toHaveBeenCalled();
});

it('leaves as soon as it can when it is closed while it still comes', () => {
  const { rerender, arrive } = call();
  rerender(false);
  expect(dismiss).not.toHaveBeenCalled();
  arrive();
  expect(dismiss).toHaveBeenCalledTimes(1);
});
