import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Firebase, files } from 'core-services';
import { useAppLoaderStore } from 'core-stores';
import { Logger } from 'core-utils';
import { Text } from 'react-native';
import { makeMutable } from 'react-native-reanimated';

import { Slide } from './Slide';
import type { HomeCarouselItem } from './types';

const loadFile = jest.spyOn(files, 'cache').mockResolvedValue(null);
const logEvent = jest.spyOn(Firebase.Analytics, 'logEvent').mockResolvedValue(undefined);
const reportMessage = jest.spyOn(Logger.sentry, 'captureMessage');
const Stack = createNativeStackNavigator();
const zero = makeMutable(0);

function createScreen(slide: HomeCarouselItem) {
  return (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Home">
          {() => <Slide image="poster.png" {...slide} index={0} scrollX={zero} scrollY={zero} />}
        </Stack.Screen>
        <Stack.Screen name="Web">{({ route }) => <Text>{JSON.stringify(route.params)}</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
}

beforeEach(() => jest.clearAllMocks());

it('follows its newest link and reports the campaign', () => {
  const { rerender } = render(createScreen({ title: 'Winter', action: { url: 'https://old.example' } }));
  rerender(createScreen({ title: 'Winter', action: { url: 'https://new.example' } }));
  fireEvent.press(screen.getByRole('button', { name: 'Winter' }));
  expect(screen.getByText(/new\.example/)).toBeTruthy();
  expect(logEvent).toHaveBeenCalledWith(
    'select_promotion',
    expect.objectContaining({ creative_name: 'Winter', creative_slot: 0 }),
  );
});

it('reports a campaign that leads nowhere', () => {
  render(createScreen({ title: 'Winter' }));
  fireEvent.press(screen.getByRole('button', { name: 'Winter' }));
  expect(reportMessage).toHaveBeenCalledWith('Slide: action is not defined');
  expect(logEvent).not.toHaveBeenCalled();
});

describe('a film', () => {
  type Listener = (event: { status: string; error?: { message: string } }) => void;
  const listeners = new Set<Listener>();
  const player = {
    addListener: (_: string, listener: Listener) => {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
    play: jest.fn(),
    replaceAsync: jest.fn(async () => undefined),
  };
  const usePlayer = jest.spyOn(jest.requireMock('expo-video'), 'useVideoPlayer').mockReturnValue(player as never);
  const film = () => screen.UNSAFE_queryByType('VideoView' as never);
  const fail = () =>
    act(async () => {
      for (const listen of [...listeners]) listen({ status: 'error', error: { message: 'Broken' } });
    });

  it('plays the phone’s copy, once the app has started', async () => {
    loadFile.mockResolvedValueOnce('file:///hero.mp4');
    useAppLoaderStore.setState({ isLoaded: false });
    render(createScreen({ title: 'Winter', video: { mobileApp: '', mobile: 'https://shop.example/a/hero.mp4' } }));
    await act(async () => undefined);
    expect(loadFile).toHaveBeenCalledWith({ url: 'https://shop.example/a/hero.mp4', fileName: 'hero.mp4' });
    expect(player.play).not.toHaveBeenCalled();
    act(() => useAppLoaderStore.setState({ isLoaded: true }));
    expect(usePlayer).toHaveBeenLastCalledWith('file:///hero.mp4', expect.anything());
    expect(player.play).toHaveBeenCalledTimes(1);
  });

  it('is tried twice before its poster stays', async () => {
    render(createScreen({ title: 'Winter', video: { mobile: 'https://shop.example/hero.mp4' } }));
    await act(async () => undefined);
    await fail();
    expect(player.replaceAsync).toHaveBeenCalledWith('https://shop.example/hero.mp4');
    await fail();
    expect(player.replaceAsync).toHaveBeenCalledTimes(1);
  });

  it('is none with an empty address', async () => {
    render(createScreen({ title: 'Winter', video: { mobile: '' } }));
    await act(async () => undefined);
    expect(film()).toBeNull();
  });
});
