import { getActionFromState, useLinkTo } from '@react-navigation/native';
import type { DeeplinkRedirectDataFragment } from 'core-api';
import {
  createStackPath,
  findTarget,
  getStateFromPath,
  handOverFilters,
  type RootParamList,
  type Screens,
} from 'core-navigation';
import { config, isStackName, Routes, type StackName } from 'core-routes';
import { Logger } from 'core-utils';
import { useCallback } from 'react';

import { type AppNavigation, type Mode, navigate, push } from './moves';
import { useAppNavigation } from './useAppNavigation';

export interface ServerLink {
  url?: string | null;
  deeplink?: DeeplinkRedirectDataFragment | null;
}

const LISTING_TYPES = ['category', 'brand'];

const isListing = (link: string) => LISTING_TYPES.includes(link.split('/').at(-2) ?? '');

type NestedParams = { initial?: boolean; path?: string; screen?: string; params?: NestedParams };

/** Without the initial flags the pushed tabs hold the linked screen alone, with nothing beneath it. */
function withoutInitialScreens(params: NestedParams): NestedParams {
  const { initial: _, ...first } = params;
  if (!first.params) return first;
  const { initial: __, path: ___, ...second } = first.params;
  return { ...first, params: second };
}

function pushPath(navigation: AppNavigation, path: string) {
  const state = getStateFromPath(path);
  if (!state) return;
  const action = getActionFromState(state, config as Parameters<typeof getActionFromState>[1]);
  const report = (missing: string) => Logger.sentry.captureMessage(`DeepLinkNavigation No ${missing}`);
  if (!action) return report('State');
  const payload = 'payload' in action ? action.payload : undefined;
  if (!payload) return report('Payload');
  if (!('name' in payload) || !('params' in payload)) return report('Name or Params');
  if (typeof payload.name !== 'string' || !payload.name) return report('Name');
  const params = withoutInitialScreens((payload.params ?? {}) as NestedParams);
  // The path was matched against the app's own screens.
  push(navigation, payload.name as keyof RootParamList, params as never);
}

/**
 * Follows links of the server inside the tab stack of the screen that shows them. Gives a function from a link to the
 * action that follows it, ready to be a press handler.
 */
export function useDeepLinkNavigation(stack: StackName = 'Home', mode: Mode = 'navigate') {
  const navigation = useAppNavigation();
  const linkTo = useLinkTo();

  return useCallback(
    (link: ServerLink | null | undefined, override?: StackName) => () => {
      if (link?.url && !link.deeplink) return navigate(navigation, Routes.WEB, { url: link.url });
      if (!link?.deeplink?.link) return;
      const target = override ?? stack;
      // Links carry stacks from screen to screen, so one can be anything.
      if (!isStackName(target)) return Logger.sentry.captureMessage(`DeepLinkNavigation - no stack ${target}`);
      const path = createStackPath(link.deeplink.link, target);
      const screen = findTarget(getStateFromPath(path));
      if (!screen) return;
      if (isListing(link.deeplink.link)) handOverFilters(link.deeplink, screen.params);
      if (mode === 'push') pushPath(navigation, path);
      // A path could come from anybody, so the general way opens no foreign pages. What the shop links to may be one.
      else if (screen.name === Routes.WEB) navigate(navigation, Routes.WEB, screen.params as Screens['Web']);
      else linkTo(path);
    },
    [navigation, linkTo, stack, mode],
  );
}
