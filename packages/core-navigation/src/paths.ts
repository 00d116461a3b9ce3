import {
  getActionFromState as buildAction,
  getStateFromPath as matchPath,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { config, isStackName, Routes, type StackName } from 'core-routes';
import { isSecretName, isWebAddress, removeNullValues } from 'core-utils';

import { readLinkParameters } from './readLinkParameters';

const table = config as Parameters<typeof matchPath<object>>[1];

type State = NavigationState | PartialState<NavigationState>;
export type LinkState = ReturnType<typeof matchPath>;

type Params = Record<string, unknown>;

export interface LinkTarget {
  name: string;
  params: Params;
}

type Nested = { screen?: string; params?: Nested; state?: State; pop?: boolean };

/** A navigator that has not been drawn yet holds its screens in its parameters. */
function findNested(name: string, { screen, params, state, ...own }: Nested = {}): LinkTarget {
  const inner = screen ? findNested(screen, params) : findTarget(state);
  return inner ?? { name, params: { ...own } };
}

/** The route that a link leads to, below all navigators. */
export function findTarget(state: State | undefined): LinkTarget | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return undefined;
  return route.state ? findTarget(route.state) : findNested(route.name, route.params as Nested);
}

/** The screens of web pages open no other addresses, whatever a link asks for. */
const leadsOffTheWeb = ({ name, params }: LinkTarget) =>
  (name === Routes.WEB || name === Routes.WEB_CART) && !isWebAddress(String(params.url));

const isKnown = (path: string) => {
  const target = findTarget(matchPath(path, table));
  return target !== undefined && target.name !== Routes.NOT_FOUND && !leadsOffTheWeb(target);
};

/** Where each stack's screens have their paths, and the stack that a screen without a place there opens in. */
const STACK_PATHS: Record<StackName, { prefix: string; home: StackName }> = {
  Home: { prefix: '', home: 'Home' },
  HomeSearch: { prefix: 'home', home: 'HomeSearch' },
  Shopping: { prefix: 'shopping', home: 'Home' },
  ShoppingSearch: { prefix: 'shopping', home: 'Home' },
  WishlistList: { prefix: 'wishlist', home: 'Home' },
  Outfits: { prefix: 'outfits', home: 'Home' },
  Cart: { prefix: 'cart', home: 'Home' },
  Profile: { prefix: 'profile', home: 'Home' },
};

/** The path of a server's link inside a stack. Not every stack has every screen: `withRewrites` finds the place. */
export function createStackPath(link: string, stack: StackName) {
  const [path = '', ...query] = link.split('?');
  const segments = [STACK_PATHS[stack].prefix, ...path.split('/'), stack].filter(Boolean);
  return [`/${segments.join('/')}`, ...query].join('?');
}

/**
 * Links of the server name a thing ("category/5", "releases") and not the stack that shows it, while listings and
 * details have a stack in their path. This drops or adds the stack's parts until the path names a screen; a thing that
 * a stack has no screen for opens in the Home stack.
 */
export function withRewrites(path: string) {
  const segments = path.split('/').filter(Boolean);
  const last = segments[segments.length - 1];
  const stack = isStackName(last) ? last : undefined;
  const { prefix, home } = STACK_PATHS[stack ?? 'Home'];
  const thing = stack ? segments.slice(0, -1) : segments;
  const isPrefixed = prefix !== '' && thing[0] === prefix;
  const bare = isPrefixed ? thing.slice(1) : thing;

  // A link to the shop's first page.
  if (bare.length === 0) return 'home';

  const candidates = [segments, thing, [...bare, home], bare];
  const found = candidates.find((candidate) => {
    const target = findTarget(matchPath(candidate.join('/'), table));
    if (!target || target.name === Routes.NOT_FOUND) return false;
    // A stack's name must not stand in for an e-mail or an id that the link lacks.
    const end = candidate[candidate.length - 1];
    return !isStackName(end) || target.params.stack === end;
  });
  return (found ?? segments).join('/');
}

/** A path with broken percent signs can't be decoded. */
function isReadable(path: string) {
  try {
    return decodeURIComponent(path) !== '';
  } catch {
    return false;
  }
}

/** The stacks of each tab's screens, the tab's own first. Filters and product choices are kept by stack. */
const STACKS_OF_TABS: Record<string, StackName[]> = {
  [Routes.HOME]: ['Home', 'HomeSearch', 'Outfits'],
  [Routes.SHOPPING]: ['Shopping', 'ShoppingSearch'],
  [Routes.WISHLIST]: ['WishlistList'],
  [Routes.MY_CART]: ['Cart'],
  [Routes.FILTER]: ['Home', 'HomeSearch', 'Shopping', 'ShoppingSearch', 'Outfits'],
};

/** Searches keep their filters apart from the listings of their tab. */
const STACKS_OF_SEARCHES: Record<string, StackName> = {
  [Routes.TROVANA_SEARCH]: 'HomeSearch',
  [Routes.TROVANA_SEARCH_RESULT]: 'HomeSearch',
  [Routes.SHOPPING_SEARCH]: 'ShoppingSearch',
  [Routes.SHOPPING_SEARCH_RESULT]: 'ShoppingSearch',
};

/** Anybody can write a link: a stack that the screen's tab doesn't have gives way to the tab's own. */
function keepFittingStack({ name, params }: LinkTarget, navigator: string): Params {
  const { stack, ...rest } = params;
  if (STACKS_OF_SEARCHES[name]) return { ...rest, stack: STACKS_OF_SEARCHES[name] };
  const stacks = STACKS_OF_TABS[navigator];
  if (!stack || stacks?.includes(stack as StackName)) return params;
  return stacks ? { ...rest, stack: stacks[0] } : rest;
}

const toRoute = (name: string, params: Params) => (Object.keys(params).length > 0 ? { name, params } : { name });

/** What a screen's own path would have brought it, out of the parameters of the screen that a link opens above it. */
const pickOwn = (name: string, params: Params) =>
  Object.fromEntries(
    Object.entries(params).filter(([key]) => findSegments(name).some((segment) => readPlaceholder(segment) === key)),
  );

/**
 * Gives the linked screen its parameters, and the one beneath it those that it needs. The routes' paths stay out: a route
 * that knows its link's path would show it in the address bar, secrets included.
 */
function withParams(state: PartialState<NavigationState>, target: LinkTarget, navigator = ''): LinkState {
  const linked = state.routes.length - 1;
  const params = keepFittingStack(target, navigator);
  return {
    ...state,
    routes: state.routes.map(({ name, state: inner }, index) => {
      if (inner) return { name, state: withParams(inner as PartialState<NavigationState>, target, name) };
      return toRoute(name, index === linked ? params : pickOwn(name, params));
    }),
  };
}

/** Not at the start: the first match reads the whole table. */
const matchHome = () => matchPath('home', table) as PartialState<NavigationState>;

/** Stands in an address for what a screen does without, or what follows would move into its place. */
const NOTHING = '-';

const readPlaces = (params: Params) =>
  Object.fromEntries(Object.entries(removeNullValues(params)).filter(([, value]) => value !== NOTHING));

/** The navigation state of a link's path, or nothing for links that only pass through. */
export function getStateFromPath(link: string): LinkState {
  if (link.replace(/^\/+/, '') === '' || link.includes('oauthredirect')) return undefined;
  const [path = '', ...queries] = link.split('?');
  const state = matchPath(isReadable(path) ? withRewrites(path) : 'home', table) as PartialState<NavigationState>;
  const target = findTarget(state);
  if (!state || !target) return undefined;
  if (leadsOffTheWeb(target)) return withParams(matchHome(), { name: Routes.TROVANA, params: {} });
  // What a path leaves out can stand in the query.
  const params = { ...readLinkParameters(target.name, queries.join('?')), ...readPlaces(target.params) };
  // Anybody can write a link: the heading of a screen is the shop's to say, and so is that something was ordered.
  const { title: _, filterTitle: __, isPlaced: ___, ...trusted } = params;
  return withParams(state, { name: target.name, params: trusted });
}

const returnToOpenScreens = (params: Nested): Nested =>
  params.screen
    ? { ...params, pop: true, ...(params.params && { params: returnToOpenScreens(params.params) }) }
    : params;

/** The move that a link makes. A screen that is open already is returned to, as everywhere in the app. */
export const getActionFromState: typeof buildAction = (state, options) => {
  const action = buildAction(state, options);
  if (action?.type !== 'NAVIGATE') return action;
  const { payload } = action as Extract<typeof action, { type: 'NAVIGATE' }>;
  const inner = state.routes.at(-1)?.state;
  // A move names one screen. Where the one beneath has parameters too, the navigator is given both.
  const needsBoth = inner && inner.routes.length > 1 && inner.routes[0]?.params;
  const params = needsBoth ? { state: inner } : payload.params && returnToOpenScreens(payload.params as Nested);
  return { ...action, payload: { ...payload, params, pop: true } } as typeof action;
};

function findPattern(name: string, screens: object): string | undefined {
  for (const [key, entry] of Object.entries(screens) as [string, string | { path?: string; screens?: object }][]) {
    const pattern = typeof entry === 'string' ? entry : entry.path;
    if (key === name) return pattern;
    const below = typeof entry === 'object' && entry.screens ? findPattern(name, entry.screens) : undefined;
    if (below) return below;
  }
  return undefined;
}

const findSegments = (name: string) => findPattern(name, config.screens)?.split('/') ?? [];
const readPlaceholder = (segment: string) => /^:(\w+)/.exec(segment)?.[1];

/** Secrets stay out of the address bar, and so do the addresses of web pages and payments, which hold some. */
function isHidden(segment: string) {
  const name = readPlaceholder(segment);
  return name !== undefined && (name === 'url' || isSecretName(name));
}

function fillPlaces(segments: string[], params: Params) {
  const path: string[] = [];
  const query = new URLSearchParams();
  let hasEnded = false;
  for (const segment of segments) {
    const name = readPlaceholder(segment);
    const value = name ? String(params[name] ?? '') : segment;
    // An optional place can only be left out at the end: what comes after it goes into the query.
    if (!value && segment.endsWith('?')) hasEnded = true;
    else if (hasEnded && name) query.set(name, value);
    else path.push(encodeURIComponent(value || NOTHING));
  }
  return [`/${path.join('/')}`, String(query)].filter(Boolean).join('?');
}

/**
 * The address that a browser shows: what the path names and nothing else. A screen that needs something hidden shows the
 * nearest address above it.
 */
export function getPathFromState(state: State): string {
  const target = findTarget(state);
  const segments = target
    ? findSegments(target.name).filter((segment) => !(isHidden(segment) && segment.endsWith('?')))
    : [];
  if (!target || segments[0] === '*') return '/';
  if (!segments.some(isHidden)) return fillPlaces(segments, target.params);
  while (segments.length > 0 && (segments.some((segment) => segment.startsWith(':')) || !isKnown(segments.join('/'))))
    segments.pop();
  return `/${segments.join('/')}`;
}
