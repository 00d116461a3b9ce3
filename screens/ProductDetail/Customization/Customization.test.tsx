/*
 * Drives the print form through its handle, as the cart does, and reads the preview from the
 * product store. The first test covers the player list, the others a name and number of one's own,
 * where the field rules are regular expressions given as text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { productStore } from 'core-stores';
import { Logger } from 'core-utils';
import 'locales';
import { createRef } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Customization, type CustomizationHandle } from './Customization';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, bottom: 0, left: 0, right: 0 } };
const report = jest.spyOn(Logger.sentry, 'captureException').mockImplementation();
const handle = createRef<CustomizationHandle>();
const preview = () => productStore.getState().Home.customization;

/**
 * The id is also the name, and the inputs are found by it, as in input-number-ID.
 */
const field = (id: string, validation: string) => ({ id, name: id, required: true, validation });

function show(nameRule = '^[A-Z]+$') {
  const customization = {
    fields: [field('number', '^\\d+$'), field('name', nameRule)],
    options: { placeholder: 'Player', items: [{ name: 'DE_JONG', number: '7' }] },
  };
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Customization ref={handle} customization={customization} stack="Home" />
    </SafeAreaProvider>,
  );
}

async function showOwnName(nameRule?: string) {
  // The clock is faked before rendering, so that the wait for the highlight can be skipped. Real
  // timers return before the asynchronous submit.
  jest.useFakeTimers();
  show(nameRule);
  fireEvent.press(screen.getByRole('tab', { name: 'Custom name' }));
  // The highlight arrives first.
  act(() => jest.advanceTimersByTime(1000));
  jest.useRealTimers();
}

/**
 * Number comes before name, the order in which the form sends them.
 */
const PRINT = [
  { name: 'number', value: '7' },
  { name: 'name', value: 'DE_JONG' },
];
const submit = () => act(async () => handle.current?.onSubmit());

it('a player is printed as the list has them, and missed where none is chosen', async () => {
  show();
  // With no player chosen the submit fails, and the message appears in the form.
  expect(await submit()).toEqual({ type: 'error', data: null });
  expect(screen.getByText(/you must enter a name/, { includeHiddenElements: true })).toBeTruthy();

  fireEvent.press(screen.getByRole('button', { name: /Player/ }));
  fireEvent.press(screen.getByText('7 DE_JONG'));
  expect(preview()).toEqual({ name: 'DE_JONG', number: '7' });
  expect(await submit()).toMatchObject({ data: PRINT });
  // Number 10 was sent but 7 is in the form, so this clear must leave the print alone.
  act(() => handle.current?.clear([{ name: 'number', value: '10' }, ...PRINT.slice(1)]));
  expect(preview().name).toBe('DE_JONG');
  // Now the sent print equals the one held, and both values are emptied.
  act(() => handle.current?.clear(PRINT));
  expect(preview()).toEqual({ name: null, number: null });
});

// Each row breaks one rule at most. The 21 letters K do match the name's expression, so that row
// fails for its length alone.
it.each([
  ['a name and number', '10', 'KOVAR', 'success'],
  ['letters for a number', 'x', 'KOVAR', 'error'],
  ['no number', '', 'KOVAR', 'error'],
  ['a name that the server refuses', '10', 'kovar', 'error'],
  ['a name that is too long', '10', 'K'.repeat(21), 'error'],
])('one’s own print: %s', async (_, number, name, type) => {
  await showOwnName();
  fireEvent.changeText(screen.getByTestId('input-number-ID'), number);
  fireEvent.changeText(screen.getByTestId('input-name-ID'), name);
  expect(await submit()).toMatchObject({ type });
});

it('a rule that can’t be read is reported, and is none', async () => {
  // An unclosed bracket makes the expression invalid, hence the SyntaxError.
  await showOwnName('([');
  expect(report).toHaveBeenCalledWith(expect.any(SyntaxError));
  fireEvent.changeText(screen.getByTestId('input-number-ID'), '10');
  fireEvent.changeText(screen.getByTestId('input-name-ID'), 'kovar');
  // The default rule refuses kovar in lower case; here it passes because the broken rule is left
  // out.
  expect(await submit()).toMatchObject({ type: 'success' });
});
