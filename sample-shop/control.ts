import type { IncomingMessage, ServerResponse } from 'node:http';

import { readBody } from './body';
import type { State } from './data/orders';
import { resetWorld, type World, worldOf } from './world';
import { moveOrder } from './world/orders';

/** How one operation answers instead of its usual way: for tests, and for looking at a screen's rare states. */
export interface Behaviour {
  operation: string;
  /** Milliseconds before the answer. */
  delay?: number;
  /** No answer at all; the connection stays open. */
  never?: boolean;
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
  if (!order) return false;
  if (state) moveOrder(order, state);
  if (pickup && order.pickup) order.pickup.status = pickup;
  if (pickup === 'SOLD') moveOrder(order, 'PICKED_UP');
  if (pickup === 'CANCELED') moveOrder(order, 'CANCELED');
  return true;
}

const holds = (actual: unknown, wanted: unknown): boolean =>
  wanted !== null && typeof wanted === 'object'
    ? actual !== null &&
      typeof actual === 'object' &&
      Object.entries(wanted).every(([key, value]) => holds((actual as Record<string, unknown>)[key], value))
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

/**
 * POST /control with a `Behaviour` (or a list) changes how operations answer; POST /control/reset puts every operation
 * and all data back to how the shop starts. POST /control/order with an `OrderMove` does what the warehouse or the till
 * does to an order. GET /control/outbox lists the reset links and codes that the shop has sent.
 */
export async function answerControl(url: URL, request: IncomingMessage, response: ServerResponse) {
  if (request.method === 'GET' && url.pathname === '/control/outbox')
    return response
      .writeHead(200, { 'content-type': 'application/json' })
      .end(JSON.stringify(worldOf(request).outbox, null, 2));
  if (request.method !== 'POST') return response.writeHead(405).end();
  const body = await readBody(request);
  let wish: unknown;
  try {
    wish = body && JSON.parse(body);
  } catch {
    return response.writeHead(400).end('This is not JSON');
  }
  const world = worldOf(request);
  if (url.pathname === '/control/reset') resetWorld(request);
  else if (url.pathname !== '/control/order') world.behaviours.unshift(...[wish as Behaviour | Behaviour[]].flat());
  else if (!moveOrderBy(world, wish as OrderMove)) return response.writeHead(404).end();
  return response.writeHead(204).end();
}
