import type { IncomingMessage } from 'node:http';

import type { Behaviour } from './control';

export interface Session {
  id: string;
  shop: string;
  customerId: string | null;
}

/** All that shoppers and tests change. Made anew at every start and at every reset, the same each time. */
export interface World {
  /** How operations answer instead of their usual way, the newest first. */
  behaviours: Behaviour[];
  /** Guests and signed-in customers, by country shop and session cookie. */
  sessions: Map<string, Session>;
}

const createWorld = (): World => ({ behaviours: [], sessions: new Map() });

const worlds = new Map<string, World>();

/** Tests that run side by side name a world of their own, in a cookie or a header, and never meet. */
const nameOf = (request: IncomingMessage) =>
  String(request.headers['x-shop-world'] ?? request.headers.cookie?.match(/shop-world=([\w-]+)/)?.[1] ?? '');

export function worldOf(request: IncomingMessage): World {
  const name = nameOf(request);
  let world = worlds.get(name);
  if (!world) {
    world = createWorld();
    worlds.set(name, world);
  }
  return world;
}

export function resetWorld(request: IncomingMessage) {
  worlds.delete(nameOf(request));
}
