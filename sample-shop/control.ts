import type { IncomingMessage, ServerResponse } from 'node:http';

import { readBody } from './body';
import { type State, stateTitles } from './data/orders';
import { resetWorld, type World, worldOf } from './world';
import { moveOrder } from './world/orders';

/** How one operation answers instead of its usual way: for tests, and for looking at a screen's rare states. */
export interface Behaviour {
  operation: string;
  /** Milliseconds before the answer. */
  delay?: number;
  /** No answer at all; the connection stays open. */
  never?: boolean;
  /** The shop does what it is asked to; then the connection breaks, and nobody hears of it. */
  lost?: boolean;
  /** GraphQL errors in place of data. */
  errors?: { message: string; code?: string; extensions?: Record<string, unknown> }[];
  /** A page of the web server in place of a GraphQL answer. */
  html?: { status: number; body: string };
  /** Merged over the usual data, one level below the operation's own field by field. */
  data?: Record<string, unknown>;
  /** Only requests whose variables hold these. */
  variables?: Record<string, unknown>;
  /** After so many answers the operation is itself again; without it, until the next reset. */
  times?: number;
}

export interface OrderMove {
  id: string;
  state?: State;
  /** Of the pickup in the store; "SOLD" hands the order over. */
  pickup?: 'CANCELED' | 'READY_TO_PICKUP' | 'SOLD' | 'WAITING';
}

function moveOrderBy({ orders }: World, { id, state, pickup }: OrderMove) {
  const order = [...orders.values()].flat().find((candidate) => candidate.id === id);
  if (!order || (state && !Object.hasOwn(stateTitles, state))) return false;
  if (state) moveOrder(order, state);
  if (pickup && order.pickup) order.pickup.status = pickup;
  if (pickup === 'SOLD') moveOrder(order, 'PICKED_UP');
  if (pickup === 'CANCELED') moveOrder(order, 'CANCELED');
  return true;
}

const isRecord = (value: unknown): value is Record<string, unknown> => value !== null && typeof value === 'object';

const holds = (actual: unknown, wanted: unknown): boolean =>
  isRecord(wanted)
    ? isRecord(actual) && Object.entries(wanted).every(([key, value]) => holds(actual[key], value))
    : actual === wanted;

export function takeBehaviour(world: World, operation: string, variables: unknown): Behaviour | undefined {
  const behaviour = world.behaviours.find(
    (candidate) => candidate.operation === operation && holds(variables ?? {}, candidate.variables ?? {}),
  );
  if (behaviour?.times !== undefined) {
    behaviour.times -= 1;
    if (behaviour.times <= 0) world.behaviours = world.behaviours.filter((candidate) => candidate !== behaviour);
  }
  return behaviour;
}

const isBehaviour = (wish: unknown): wish is Behaviour => isRecord(wish) && typeof wish.operation === 'string';
const isOrderMove = (wish: unknown): wish is OrderMove => isRecord(wish) && typeof wish.id === 'string';

/**
 * POST /control with a `Behaviour` (or a list) changes how operations answer; POST /control/reset puts every operation
 * and all data back to how the shop starts. POST /control/order with an `OrderMove` does what the warehouse or the till
 * does to an order. GET /control/outbox lists the reset links and codes that the shop has sent.
 */
export async function answerControl(url: URL, request: IncomingMessage, response: ServerResponse) {
  const end = (status: number, text?: string) => response.writeHead(status).end(text);
  const path = url.pathname.replace(/^\/control\/?/, '');
  if (request.method === 'GET' && path === 'outbox')
    return response
      .writeHead(200, { 'content-type': 'application/json' })
      .end(JSON.stringify(worldOf(request).outbox, null, 2));
  if (request.method !== 'POST') return end(405);
  const body = await readBody(request);
  let wishes: unknown[];
  try {
    wishes = body ? [JSON.parse(body)].flat() : [];
  } catch {
    return end(400, 'This is not JSON');
  }
  const world = worldOf(request);
  switch (path) {
    case '':
      if (!wishes.every(isBehaviour)) return end(400, 'Each behaviour names its operation');
      world.behaviours.unshift(...wishes);
      return end(204);
    case 'order':
      if (!wishes.every(isOrderMove)) return end(400, 'Each move names its order');
      return wishes.every((move) => moveOrderBy(world, move)) ? end(204) : end(404, 'There is no such order or state');
    case 'reset':
      resetWorld(request);
      return end(204);
    default:
      return end(404);
  }
}
