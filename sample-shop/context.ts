import { randomUUID } from 'node:crypto';
import type { IncomingMessage } from 'node:http';

import { type Session, type World, worldOf } from './world';

export interface Context {
  /** The address that the app reached the shop at, such as "http://localhost:4100". */
  origin: string;
  /** The country shop's code, from the endpoint's address. */
  shop: string;
  session: Session;
  world: World;
  /** What the app says it can show, from its "X-SUPPORTED-FEATURES" header. */
  appFeatures: string[];
  appVersion: string;
  /** Headers that go out with the answer. */
  headers: Record<string, string>;
}

const COOKIE = 'shop-session';

export function createContext(shop: string, origin: string, request: IncomingMessage): Context {
  const world = worldOf(request);
  const { sessions } = world;
  const cookie = request.headers.cookie?.match(new RegExp(`${COOKIE}=([\\w-]+)`))?.[1] ?? '';
  const key = `${shop}:${cookie}`;
  const headers: Record<string, string> = {};
  let session = sessions.get(key);
  if (!session) {
    const id = cookie || randomUUID();
    session = { id, shop, customerId: null };
    sessions.set(`${shop}:${id}`, session);
    if (!cookie) headers['set-cookie'] = `${COOKIE}=${id}; Path=/; HttpOnly; SameSite=Lax`;
  }
  return {
    origin,
    shop,
    session,
    world,
    appFeatures: String(request.headers['x-supported-features'] ?? '').split(','),
    appVersion: String(request.headers['x-app-version'] ?? ''),
    headers,
  };
}
