import { StackActions } from '@react-navigation/native';
import { Routes } from 'core-routes';
import { Haptics } from 'core-services';
import { useUserStore } from 'core-stores';
import { useCallback } from 'react';

import { goTab, hasScreenBeneath, navigate } from './moves';
import { useAppNavigation } from './useAppNavigation';

/** One screen back, or home from a screen that a link opened with nothing beneath it. */
export function useSafeGoBack() {
  const navigation = useAppNavigation();
  return useCallback(async () => {
    await Haptics.impactFeedbackLight();
    // The second of two quick taps finds the screen gone and must not close the one beneath.
    if (!navigation.isFocused()) return;
    if (hasScreenBeneath(navigation)) navigation.dispatch(StackActions.pop(1));
    else if (useUserStore.getState().introductionSeen) goTab(navigation, Routes.HOME, { name: Routes.TROVANA });
    else navigate(navigation, Routes.ENTRANCE);
  }, [navigation]);
}
