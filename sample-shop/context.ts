import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';

import type { CountryShop } from './data/shops';
import { type Text, textIn } from './data/text';
import type { House } from './data/types';
import { type World, worldOf } from './world';
import { type Customer, recogniseCustomer } from './world/accounts';

export interface Context {
  /** The address that the app reached the shop at, such as "http://localhost:4100". */
  origin: string;
  shop: CountryShop;
  house: House;
  world: World;
  /** The signed-in customer, null for a guest. */
  customer: Customer | null;
  /** The guest's session in this country shop; a signed-in customer has one too. */
  guestId: string;
  /** What the app says it can show, from its "X-SUPPORTED-FEATURES" header. */
  appFeatures: string[];
  appVersion: string;
  /** Headers that go out with the answer. */
  headers: Record<string, string>;
  /** The text in the shop's language. */
  say: (text: Text) => string;
}

const COOKIE = 'shop-session';
const TOKEN_HEADER = 'x-authorization-token';

/** The app is signed in for as long as answers carry its token, so each one must. */
export function setToken({ headers }: Context, token: string | null) {
  if (token) headers[TOKEN_HEADER] = token;
  else delete headers[TOKEN_HEADER];
}

export function createContext(shop: CountryShop, house: House, origin: string, request: IncomingMessage): Context {
  const world = worldOf(request);
  const cookie = request.headers.cookie?.match(new RegExp(`${COOKIE}=([\\w-]{8,64})(?:;|$)`))?.[1];
  const session = cookie ?? randomUUID();
  const known = recogniseCustomer(world.accounts, request.headers.authorization?.match(/^Bearer (.+)$/)?.[1]);
  const context: Context = {
    origin,
    shop,
    house,
    world,
    customer: known?.customer ?? null,
    guestId: session,
    appFeatures: String(request.headers['x-supported-features'] ?? '').split(','),
    appVersion: String(request.headers['x-app-version'] ?? ''),
    headers: cookie ? {} : { 'set-cookie': `${COOKIE}=${session}; Path=/; HttpOnly; SameSite=Lax` },
    say: (text) => textIn(shop.language, text),
  };
  setToken(context, known?.token ?? null);
  return context;
}

/** Whose cart and orders these are: every country shop keeps its own. */
export const shopperKey = ({ shop, customer, guestId }: Context) =>
  customer ? `${shop.code}/customer/${customer.id}` : guestKey(shop, guestId);

export const guestKey = (shop: CountryShop, guestId: string) => `${shop.code}/guest/${guestId}`;
