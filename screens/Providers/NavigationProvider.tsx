/*
 * Draws the navigation container and runs the hooks and helpers that belong beside the screens.
 * The ref from useNavigationHistory is shared with useHandedLinks, so both work on the same
 * container. The screens come from the children function, which is told the first route: the tabs
 * once the introduction was seen, else the entrance.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer } from '@react-navigation/native';
import {
  useEnableAnalytics,
  useNavigationHistory,
  useOnlineManager,
  usePlatformCookie,
  useReturnToOrder,
  useSafeBackButton,
  useStoreReview,
  waitForLook,
} from 'core-hooks';
import { linking } from 'core-navigation';
import { type RouteName, Routes } from 'core-routes';
import { useUserStore } from 'core-stores';
import { type AppTheme, createNavigationTheme, useTheme } from 'core-theme';
import { AfterFirstScreen, ModalHost, Notifications } from 'core-ui';
import type { ReactNode } from 'react';
import { SoftUpdate } from 'screens/SoftUpdate/SoftUpdate';

import { QuickActions } from './QuickActions';
import { useHandedLinks } from './useHandedLinks';

export interface RootProps {
  initialRouteName: RouteName;
  introductionSeen: boolean;
  theme: AppTheme;
}

/**
 * A component of its own, so that its hook runs below the container. NavigationProvider draws the
 * container and so stands outside its context.
 */
function BackButton() {
  useSafeBackButton();
  return null;
}

/**
 * As a child of AfterFirstScreen, it runs its hook only once it is drawn there.
 */
function OpenOrder() {
  useReturnToOrder();
  return null;
}

export function NavigationProvider({ children }: { children: (props: RootProps) => ReactNode }) {
  const theme = useTheme();
  const { navigationRef, onReady, onStateChange } = useNavigationHistory();
  const introductionSeen = useUserStore.use.introductionSeen();
  useOnlineManager();
  usePlatformCookie();
  useStoreReview();
  useEnableAnalytics();
  const openHandedLinks = useHandedLinks(navigationRef);

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      onReady={() => {
        // Handed links wait for this moment, because the container cannot navigate before it is
        // ready. The history hears of it first.
        onReady();
        openHandedLinks();
      }}
      onStateChange={() => {
        onStateChange();
        waitForLook();
      }}
      theme={createNavigationTheme(theme)}
    >
      <BottomSheetModalProvider>
        <BackButton />
        <AfterFirstScreen>
          <Notifications />
          <QuickActions />
          <OpenOrder />
          <SoftUpdate />
        </AfterFirstScreen>
        {children({
          initialRouteName: introductionSeen ? Routes.BOTTOM_TAB : Routes.ENTRANCE,
          introductionSeen,
          theme,
        })}
        <AfterFirstScreen>
          <ModalHost />
        </AfterFirstScreen>
      </BottomSheetModalProvider>
    </NavigationContainer>
  );
}
