import type { IncomingMessage } from 'node:http';

import type { Behaviour } from './control';
import { type Accounts, createAccounts } from './world/accounts';
import type { Address } from './world/addresses';
import type { Cart } from './world/carts';
import { type CustomerList, createLists } from './world/lists';
import type { Order } from './world/orders';

/** All that shoppers and tests change. Made anew at every start and at every reset, the same each time. */
export interface World {
  /** Sample dates count from here. */
  startedAt: number;
  /** How operations answer instead of their usual way, the newest first. */
  behaviours: Behaviour[];
  /** What the shop sent by e-mail or text message, the newest first: GET /control/outbox shows it. */
  outbox: Message[];
  accounts: Accounts;
  /** Browsers and phones by their cookie, with who was signed in last. */
  sessions: Map<string, { id: string; customerId: string | null }>;
  /** By country shop and shopper, like the carts and the orders. */
  addressBooks: Map<string, Address[]>;
  carts: Map<string, Cart>;
  orders: Map<string, Order[]>;
  /** Payments that were started, by the provider's id. */
  payments: Map<string, Order>;
  /** What the wallet was asked to pay, by its own number for it. */
  wallets: Map<string, { total: string; returnUrl: string }>;
  lists: CustomerList[];
  /** Who takes part in which release. */
  registrations: Map<string, Registration>;
  /** Pieces that have left the stock, by variant. */
  sold: Map<string, number>;
  phones: { confirmed: Set<string>; codes: Map<string, SentCode> };
  /** The next number for whatever is new. */
  nextId: () => string;
}

export interface Registration {
  raffleId: string;
  email: string;
  /** The card was accepted: from now on nobody else takes part with this e-mail. */
  isComplete: boolean;
}

export interface SentCode {
  code: string;
  /** How often a code went to this phone, and how often a wrong one came back. */
  sent: number;
  failed: number;
}

interface Message {
  to: string;
  /** The link or the code that the message is about. */
  link?: string;
  code?: string;
}

function createWorld(): World {
  let lastId = 7000;
  const nextId = () => {
    lastId += 1;
    return String(lastId);
  };
  const accounts = createAccounts(nextId);
  return {
    startedAt: Date.now(),
    behaviours: [],
    outbox: [],
    accounts,
    sessions: new Map(),
    lists: createLists(accounts, nextId),
    addressBooks: new Map(),
    carts: new Map(),
    orders: new Map(),
    payments: new Map(),
    wallets: new Map(),
    registrations: new Map(),
    sold: new Map(),
    phones: { confirmed: new Set(), codes: new Map() },
    nextId,
  };
}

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
