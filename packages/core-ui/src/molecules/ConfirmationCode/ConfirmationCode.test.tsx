/*
 * Drives the code entry as a shopper would: text goes into the hidden input, the clock is faked
 * and the API client's `request` is mocked. `open` puts the entry on a screen inside two nested
 * stacks, since running out of codes also navigates. The cases cover reading a code, starting
 * again after a wrong one, waiting for a new code and what follows when sending one fails.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { gqlClient, queryClient } from 'core-api';
import { useAlertsStore } from 'core-stores';
import { createRef, useState } from 'react';
import { TextInput } from 'react-native';

import { ConfirmationCode, type ConfirmationCodeHandle } from './ConfirmationCode';

/**
 * The form sits in the inner stack and Cart in the outer one, so going back from the form leaves
 * the whole verification.
 */
const Root = createNativeStackNavigator();
const Verification = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const entry = createRef<ConfirmationCodeHandle>();
const request = jest.spyOn(gqlClient, 'request');
const onComplete = jest.fn();

const NOW = Date.parse('2030-01-01T12:00:00Z');
const inSeconds = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();
/**
 * Advancing inside `act` lets timers, promises and the renders they cause settle before the next
 * check.
 */
const wait = (milliseconds: number) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  // Clears recorded calls, as the mocks are shared between the cases.
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * The entry disappears as soon as `onExceeded` is called, so the navigation after it has to work
 * without the entry.
 */
function CodeScreen({ resend }: { resend?: string }) {
  const [isShown, setIsShown] = useState(true);
  if (!isShown) return null;
  return (
    <ConfirmationCode
      ref={entry}
      count={6}
      resend={resend}
      onComplete={() => onComplete(entry.current?.getValue())}
      onExceeded={() => setIsShown(false)}
    />
  );
}

async function open(resend?: string) {
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigation}>
        <Root.Navigator>
          <Root.Screen name="Cart">{() => null}</Root.Screen>
          <Root.Screen name="OneTimePassword">
            {() => (
              <Verification.Navigator>
                <Verification.Screen name="OneTimePasswordForm">
                  {() => <CodeScreen resend={resend} />}
                </Verification.Screen>
                <Verification.Screen name="OneTimePasswordExceeded">{() => null}</Verification.Screen>
              </Verification.Navigator>
            )}
          </Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  act(() => navigation.navigate('OneTimePassword' as never));
  await wait(0);
}

const input = () => screen.UNSAFE_getByType(TextInput);
const resendLink = () => screen.queryByText('Resend verification code');
const askAgain = () => fireEvent.press(screen.getByText('Resend verification code'));

it.each([
  ['typed', ['1', '12', '123', '1234', '12345', '123456']],
  ['pasted with the words around it', ['Your code: 123 456']],
  ['offered after a first digit', ['9', '9123456']],
])('takes a code that is %s', async (_, texts) => {
  await open();
  for (const text of texts) fireEvent.changeText(input(), text);
  // Exactly one call, and the full code can already be read from within it.
  expect(onComplete.mock.calls).toEqual([['123456']]);
});

it('starts again with the next digit after a wrong code', async () => {
  await open();
  fireEvent.changeText(input(), '123456');
  act(() => entry.current?.setState('error'));
  expect(screen.getByText('Incorrect code. Please try again.')).toBeVisible();
  // The input still holds the six wrong digits, so a seventh arrives as one text of seven; cutting
  // off the first six leaves 7.
  fireEvent.changeText(input(), '1234567');
  expect(entry.current?.getValue()).toBe('7');
  expect(entry.current?.getState()).toBe('idle');
});

it('offers a new code once the clock says so, and counts anew after it', async () => {
  await open(inSeconds(59.5));
  expect(screen.getByText('You can request a new code in 59 seconds.')).toBeVisible();
  // The phone slept: less than a second of counting, a minute on the clock.
  jest.setSystemTime(NOW + 58_000);
  // The clock then stands at 59 of 59.5 seconds, so less than a whole second is left.
  await wait(1000);
  expect(resendLink()).toBeVisible();

  request.mockResolvedValueOnce({ CartOps: { phoneVerification: { sendCode: { resend: inSeconds(30) } } } });
  askAgain();
  await wait(100);
  expect(screen.getByText('You can request a new code in 30 seconds.')).toBeVisible();
});

it('tells why no new code came', async () => {
  await open();
  request.mockRejectedValueOnce({ response: { errors: [{ message: 'Out of order' }] } });
  askAgain();
  await wait(100);
  expect(useAlertsStore.getState().alerts).toMatchObject([{ message: 'Out of order', variant: 'error' }]);
  // The link stays, so the shopper can try again.
  expect(resendLink()).toBeVisible();
});

it.each([
  ['replaces the screen', 'OneTimePasswordExceeded', () => undefined],
  ['leaves shoppers alone who have gone', 'Cart', () => navigation.goBack()],
])('%s when no more codes are given', async (_, screenName, meanwhile) => {
  await open();
  const errors = [{ message: 'Too often', extensions: { code: 'PHONE_VERIFICATION_ATTEMPTS_EXCEEDED' } }];
  request.mockRejectedValueOnce({ response: { errors } });
  askAgain();
  await wait(100);
  expect(resendLink()).toBeNull();
  // This is the gap between the refusal and the new screen: a shopper who leaves in it must not be
  // pulled back.
  act(meanwhile);
  await wait(600);
  expect(navigation.getCurrentRoute()?.name).toBe(screenName);
});
