import type { IncomingMessage } from 'node:http';

import type { Behaviour } from './control';
import { type Accounts, createAccounts } from './world/accounts';

/** All that shoppers and tests change. Made anew at every start and at every reset, the same each time. */
export interface World {
  /** How operations answer instead of their usual way, the newest first. */
  behaviours: Behaviour[];
  /** What the shop sent by e-mail or text message, the newest first: GET /control/outbox shows it. */
  outbox: Message[];
  accounts: Accounts;
}

interface Message {
  to: string;
  /** The link or the code that the message is about. */
  link?: string;
  code?: string;
}

const createWorld = (): World => ({ behaviours: [], outbox: [], accounts: createAccounts() });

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
