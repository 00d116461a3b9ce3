import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setCrashReporter } from 'core-utils';

import { Term, type TermProps } from './Term';

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const onPressCheck = jest.fn();
const reporter = { captureException: jest.fn(), captureMessage: jest.fn(), setContext: jest.fn() };
setCrashReporter(reporter);
beforeEach(() => jest.clearAllMocks());

const show = (...terms: TermProps[]) =>
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Form">
          {() =>
            terms.map((props) => (
              <Term
                key={props.versionId ?? ''}
                perex="I agree to the"
                link="terms"
                onPressCheck={onPressCheck}
                {...props}
              />
            ))
          }
        </Stack.Screen>
        <Stack.Screen name="Web">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

it('is given by the switch or the sentence, while the link only opens the wording', () => {
  show({ versionId: 'terms-4', url: 'https://example.com/terms' });
  fireEvent(screen.getByTestId('terms-ID'), 'valueChange', true);
  fireEvent.press(screen.getByText(/I agree/));
  expect(onPressCheck.mock.calls).toEqual([
    ['terms-4', true],
    ['terms-4', true],
  ]);
  fireEvent.press(screen.getByText('terms'));
  expect(onPressCheck).toHaveBeenCalledTimes(2);
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'Web', params: { url: 'https://example.com/terms' } });
});

it('can be given right after the one above it', () => {
  show({ versionId: 'terms-4' }, { versionId: 'news-2', perex: 'Send me', link: 'news' });
  fireEvent.press(screen.getByText(/I agree/), { nativeEvent: { pageX: 100, pageY: 600 } });
  fireEvent.press(screen.getByText(/Send me/), { nativeEvent: { pageX: 104, pageY: 622 } });
  expect(onPressCheck.mock.calls).toEqual([
    ['terms-4', true],
    ['news-2', true],
  ]);
});

it('opens its wording by the Enter key, too, and is not given by that', () => {
  show({ versionId: 'terms-4', url: 'https://example.com/terms' });
  const stopPropagation = jest.fn();
  fireEvent(screen.getByRole('link'), 'keyDown', { key: 'Enter', stopPropagation });
  expect(navigation.getCurrentRoute()?.name).toBe('Web');
  expect(stopPropagation).toHaveBeenCalled();
});

it('is plain text without a page, and reports that nobody can give it', () => {
  show({});
  fireEvent.press(screen.getByText('I agree to the terms'));
  expect(screen.queryByRole('link')).toBeNull();
  expect(onPressCheck).not.toHaveBeenCalled();
  expect(reporter.captureMessage.mock.calls.map(([message]) => message)).toEqual(['Term Version id is not exist']);
});

it('is a mere statement without its switch', () => {
  show({ versionId: 'terms-4', showCheckBox: false });
  fireEvent.press(screen.getByText(/I agree/));
  expect(onPressCheck).not.toHaveBeenCalled();
  expect(screen.queryByRole('switch')).toBeNull();
});
