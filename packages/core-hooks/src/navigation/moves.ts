import { CommonActions, type NavigationProp, type NavigationState, StackActions } from '@react-navigation/native';
import type { BottomTabParamList, RootParamList, ScreenIn, ScreenName, Screens, Target } from 'core-navigation';
import { Routes } from 'core-routes';

import { navigationRefGlobal } from './useNavigationHistory';

export type AppNavigation = NavigationProp<RootParamList>;
export type Mode = 'navigate' | 'push';

type Params<Name extends ScreenName> = undefined extends Screens[Name]
  ? [params?: Screens[Name]]
  : [params: Screens[Name]];

/** Goes to a screen of the root stack, back to it where it is already open. */
export function navigate<Name extends keyof RootParamList>(
  navigation: AppNavigation,
  name: Name,
  ...[params]: Params<Name>
) {
  navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

/** Adds a screen to the root stack, even where one of its name is open. A second tap on the same thing adds no second. */
export function push<Name extends keyof RootParamList>(
  navigation: AppNavigation,
  name: Name,
  ...[params]: Params<Name>
) {
  if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
}

/**
 * The parameters by which a navigator opens one of its screens. They fit every navigator (`never`): whoever calls this
 * has its types check that the screen is one of the navigator's.
 */
export const nest = ({ name, params }: { name: string; params?: object }, options: object = { pop: true }) =>
  ({ screen: name, ...options, ...(params && { params }) }) as never;

/** Opens a screen of a flow with a stack of its own: the sign-in, the checkout, the filters, the pickups. */
export const goFlow = <Flow extends Exclude<keyof RootParamList, 'BottomTab'>>(
  navigation: AppNavigation,
  flow: Flow,
  target: Target<ScreenIn<Flow>>,
) => navigation.dispatch(CommonActions.navigate(flow, nest(target), { pop: true }));

/** The same, with nothing beneath the screen inside its flow: whoever goes back leaves the flow. */
export const restartFlow = <Flow extends Exclude<keyof RootParamList, 'BottomTab'>>(
  navigation: AppNavigation,
  flow: Flow,
  target: Target<ScreenIn<Flow>>,
) => navigation.dispatch(CommonActions.navigate(flow, { state: { routes: [target] } } as never, { pop: true }));

const findParents = (navigation: AppNavigation | undefined): AppNavigation[] =>
  navigation ? [navigation, ...findParents(navigation.getParent())] : [];

/** Whether going back leads to a screen beneath. Tabs don't count: they lie beside each other. */
export const hasScreenBeneath = (navigation: AppNavigation) =>
  findParents(navigation).some((parent) => {
    const { type, index } = parent.getState();
    return type === 'stack' && index > 0;
  });

/** Whether the caller is in sight, in the very stack of that tab. */
function isInTab(navigation: AppNavigation, tab: keyof BottomTabParamList) {
  const tabs = navigation.getParent()?.getState() as NavigationState | undefined;
  return navigation.isFocused() && tabs?.type === 'tab' && tabs.routes[tabs.index]?.name === tab;
}

/** Opens a tab's screen, or adds a second set of tabs on top of everything that shows it. */
export function goTab<Tab extends keyof BottomTabParamList>(
  navigation: AppNavigation,
  tab: Tab,
  screen: Target<ScreenIn<Tab>>,
  mode: Mode = 'navigate',
) {
  const nestIn = (options: object) => nest({ name: tab, params: nest(screen, options) }, options);
  if (mode === 'push') return push(navigation, Routes.BOTTOM_TAB, nestIn({}));
  // The long way, through the root, draws every navigator twice.
  if (isInTab(navigation, tab)) {
    return navigation.dispatch(CommonActions.navigate(screen.name, screen.params, { pop: true }));
  }
  // A tab that was never open gets its first screen beneath the target, or its shopper could never see that one.
  const target = nestIn({ pop: true, initial: false });
  const root = findParents(navigation).at(-1) ?? navigation;
  // Outside of all navigators nothing is known before the first move.
  const state = root.getState() ?? navigationRefGlobal.getRootState();
  if (state.routes.some((route) => route.name === Routes.BOTTOM_TAB)) {
    return navigate(navigation, Routes.BOTTOM_TAB, target);
  }
  // The app was started by a link to a screen without tabs. They take its place, or going back from them would reopen it.
  root.dispatch(CommonActions.reset({ index: 0, routes: [{ name: Routes.BOTTOM_TAB, params: target }] }));
}

/**
 * Puts a fresh screen on top of the caller's own stack and takes away every one of the names `replaced`, so that going
 * back skips them.
 */
export function replaceRoutes(navigation: AppNavigation, { name, params }: Target, replaced: ScreenName[] = [name]) {
  navigation.dispatch((state: NavigationState) => {
    const kept = state.routes.filter((route) => !replaced.includes(route.name as ScreenName));
    // Without a key the navigator makes a new one: the same product opened again is a new screen.
    const routes = [...kept, { name, params }];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
  });
}

/** Puts one screen in place of the caller's own stack. */
export function resetTo<Name extends ScreenName>(navigation: AppNavigation, name: Name, ...[params]: Params<Name>) {
  navigation.dispatch((state: NavigationState) =>
    CommonActions.reset({ ...state, routes: [{ name, params }], index: 0 } as never),
  );
}
