import { CommonActions, type NavigationProp, type NavigationState, StackActions } from '@react-navigation/native';
import type { BottomTabParamList, RootParamList } from 'core-navigation';
import { Routes } from 'core-routes';

export type AppNavigation = NavigationProp<RootParamList>;
export type Mode = 'navigate' | 'push';

interface Target {
  name: string;
  params?: object;
}

/** Goes to a screen, back to it where it is already open. */
export const navigate = (navigation: AppNavigation, name: string, params?: object) =>
  navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));

/** The parameters that lead through navigators to a screen below them, back to it where it is already open. */
export const nest = (screens: string[], params?: object, options: object = { pop: true }): object =>
  screens.reduceRight<object | undefined>(
    (inner, screen) => ({ screen, ...options, ...(inner && { params: inner }) }),
    params,
  ) ?? {};

/** Adds a screen on top, even where one of its name is open. A second tap on the same thing adds no second one. */
export function push(navigation: AppNavigation, name: string, params?: object) {
  if (navigation.isFocused()) navigation.dispatch(StackActions.push(name, params));
}

const findParents = (navigation: AppNavigation | undefined): AppNavigation[] =>
  navigation ? [navigation, ...findParents(navigation.getParent())] : [];

/** Whether going back leads to a screen beneath. Tabs don't count: they lie beside each other. */
export const hasScreenBeneath = (navigation: AppNavigation) =>
  findParents(navigation).some((parent) => {
    const { type, index } = parent.getState();
    return type === 'stack' && index > 0;
  });

/** Opens a tab's screen, or adds a second set of tabs on top of everything that shows it. */
export function goTab(
  navigation: AppNavigation,
  tab: keyof BottomTabParamList,
  { name, params }: Target,
  mode: Mode = 'navigate',
) {
  if (mode === 'push') return push(navigation, Routes.BOTTOM_TAB, nest([tab, name], params, {}));
  // A tab that was never open gets its first screen beneath the target, or its shopper could never see that one.
  const target = nest([tab, name], params, { pop: true, initial: false });
  const root = findParents(navigation).at(-1) ?? navigation;
  if (root.getState().routes.some((route) => route.name === Routes.BOTTOM_TAB)) {
    return navigate(navigation, Routes.BOTTOM_TAB, target);
  }
  // The app was started by a link to a screen without tabs. They take its place, or going back from them would reopen it.
  root.dispatch(CommonActions.reset({ index: 0, routes: [{ name: Routes.BOTTOM_TAB, params: target }] }));
}

/** Puts a fresh screen on top and takes away every one of the names `replaced`, so that going back skips them. */
export function replaceRoutes(navigation: AppNavigation, { name, params }: Target, replaced = [name]) {
  navigation.dispatch((state: NavigationState) => {
    const kept = state.routes.filter((route) => !(replaced as string[]).includes(route.name));
    // Without a key the navigator makes a new one: the same product opened again is a new screen.
    const routes = [...kept, { name, params }];
    return CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never);
  });
}

export const resetTo = (navigation: AppNavigation, name: string, params?: object) =>
  navigation.dispatch((state: NavigationState) =>
    CommonActions.reset({ ...state, routes: [{ name, params }], index: 0 } as never),
  );
