import { navigationRefGlobal, useIsRestDrawn } from 'core-hooks';
import { Splash } from 'core-services';
import { useAppLoaderStore } from 'core-stores';
import { Box, testID } from 'core-ui';
import { atMost, Logger } from 'core-utils';
import { type ReactNode, useCallback, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { AppStatusBar } from './AppStatusBar';
import { StartAnimation } from './StartAnimation';
import { findHomePage, usePrefetchQueries } from './usePrefetchQueries';

/** The cover never waits longer than this for fonts, answers or the first screen: what is late arrives behind it. */
const PATIENCE = 3000;
/** The first screen is drawn once, and not twice, when its answer comes within this time. */
const MOMENT = 100;

/** Resolves when the first screen stands: a link that started the app may have to ask the server where it leads. */
const findFirstScreen = () =>
  new Promise<void>((resolve) => {
    if (navigationRefGlobal.isReady()) resolve();
    else navigationRefGlobal.addListener('ready', () => resolve());
  });

interface Props {
  children: ReactNode;
  fontLoader: () => Promise<void>;
}

/** Covers the start: loads the fonts, mounts the app, fetches what its first screens need and plays the brand's mark. */
export function AppLoader({ children, fontLoader }: Props) {
  const [isMounted, setIsMounted] = useState(false);
  const [isFilled, setIsFilled] = useState(false);
  const [isAnimationComplete, setIsAnimationComplete] = useState(false);
  const setIsLoaded = useAppLoaderStore.use.setIsLoaded();
  const setFirstScreenDrawn = useAppLoaderStore.use.setFirstScreenDrawn();
  const isRestDrawn = useIsRestDrawn();
  const prefetch = usePrefetchQueries();
  const hasStarted = useRef(false);

  const start = useCallback(async () => {
    // A turned phone or a resized window reports its layout again.
    if (hasStarted.current) return;
    hasStarted.current = true;
    // The answers don't wait for the fonts: the first screen is drawn whole at once when they are there before it.
    const answers = atMost(PATIENCE, prefetch());
    const homePage = findHomePage();
    await Splash.hideAsync().catch(Logger.sentry.captureException);
    // Without its fonts the app shows with the system's.
    await atMost(PATIENCE, fontLoader());
    await atMost(MOMENT, homePage);
    setIsMounted(true);
    await atMost(PATIENCE, findFirstScreen());
    setFirstScreenDrawn();
    await answers;
    setIsFilled(true);
  }, [fontLoader, prefetch, setFirstScreenDrawn]);

  // A browser has no splash screen to hide, and tells of a layout only some frames later.
  useLayoutEffect(() => {
    if (Platform.OS === 'web') void start();
  }, [start]);

  const finish = useCallback(() => {
    setIsLoaded(true);
    setIsAnimationComplete(true);
  }, [setIsLoaded]);

  return (
    <Box flex={1} bg={Platform.OS === 'ios' ? 'singletons.black' : 'background'}>
      {isMounted && (
        <Box flex={1}>
          <AppStatusBar isAnimationComplete={isAnimationComplete} />
          {children}
        </Box>
      )}
      {!isAnimationComplete && (
        <Box absolute inset={0} zIndex="z100" testID={testID.general.splash} onLayout={start}>
          <StartAnimation isPlaying={isFilled && isRestDrawn} onEnd={finish} />
        </Box>
      )}
    </Box>
  );
}
