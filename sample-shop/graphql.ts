/*
 * Answers GraphQL requests over HTTP against the schema and the resolvers, and can disturb an
 * answer on demand. A request passes the CORS headers, the method check, parsing and validation,
 * and then takeBehaviour looks up what is planned for this operation. A planned behaviour can keep
 * silent, delay, send HTML or errors instead of running the operation, or run it and then change
 * or cut off the answer. Parsed documents are shared between requests through one map.
 */
import { readFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { makeExecutableSchema } from '@graphql-tools/schema';
import { type DocumentNode, execute, GraphQLError, getOperationAST, parse, validate } from 'graphql';

import { readBody } from './body';
import { createContext } from './context';
import { type Behaviour, takeBehaviour } from './control';
import type { CountryShop } from './data/shops';
import type { House } from './data/types';
import { resolvers } from './resolvers';
import { worldOf } from './world';

const SCHEMA = join(__dirname, '../packages/core-api/src/contract/schema.graphql');
/**
 * Read synchronously while the module loads, so a missing or invalid schema stops the start and
 * not a later request.
 */
const schema = makeExecutableSchema({ typeDefs: readFileSync(SCHEMA, 'utf8'), resolvers });

/**
 * Keyed by the exact query text. Validation errors are kept too, as the outcome depends on the
 * text and the schema but not on variables.
 */
const documents = new Map<string, DocumentNode | readonly GraphQLError[]>();

function readDocument(text: string) {
  const known = documents.get(text);
  if (known) return known;
  // A syntax error throws here, before anything is stored, and answerGraphql turns it into a 400.
  const document = parse(text);
  const errors = validate(schema, document);
  const result = errors.length > 0 ? errors : document;
  documents.set(text, result);
  return result;
}

/**
 * Array.isArray alone does not narrow a readonly array out of the union, hence the explicit type
 * predicate.
 */
const isErrors = (value: DocumentNode | readonly GraphQLError[]): value is readonly GraphQLError[] =>
  Array.isArray(value);

function allowOtherOrigins(request: IncomingMessage, response: ServerResponse) {
  const { origin } = request.headers;
  if (!origin) return;
  // Browsers reject the wildcard for requests with credentials, so the origin is repeated as sent.
  // The answer then differs by origin, which vary tells caches.
  response.setHeader('access-control-allow-origin', origin);
  response.setHeader('access-control-allow-credentials', 'true');
  response.setHeader('access-control-expose-headers', 'x-authorization-token');
  response.setHeader('vary', 'origin');
}

/**
 * Lays changes over the data key by key and copies each level it touches. {cart: {id: 1, note:
 * null}} with {cart: {note: "x"}} gives {cart: {id: 1, note: "x"}}; lists and null replace the old
 * value whole.
 */
function mergeData(data: unknown, changes: Record<string, unknown> | undefined): unknown {
  if (!changes) return data;
  const merged: Record<string, unknown> = { ...(data as Record<string, unknown> | null) };
  for (const [key, value] of Object.entries(changes)) {
    const isRecord = value !== null && typeof value === 'object' && !Array.isArray(value);
    merged[key] = isRecord ? mergeData(merged[key], value as Record<string, unknown>) : value;
  }
  return merged;
}

/** In the middle of the answer: a request that ends without any is sent again by browsers. */
function breakOff(response: ServerResponse) {
  response.writeHead(200, { 'content-type': 'application/json' }).flushHeaders();
  // The connection is destroyed in the callback, once the first byte has been written. The client
  // has then seen status 200 and the start of a body.
  response.write('{', () => response.destroy());
}

const toErrors = (behaviour: Behaviour) =>
  behaviour.errors?.map(({ message, code, extensions }) => ({
    message,
    extensions: { ...(code && { code }), ...extensions },
  }));

export async function answerGraphql(
  shop: CountryShop,
  house: House,
  url: URL,
  request: IncomingMessage,
  response: ServerResponse,
) {
  // Comes before the first return, because a browser hides error answers from scripts as well if
  // these headers are missing.
  allowOtherOrigins(request, response);
  // The preflight carries no operation, so it is answered before the POST check. Browsers may
  // reuse the answer for 600 seconds, ten minutes.
  if (request.method === 'OPTIONS') {
    response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '');
    response.setHeader('access-control-max-age', '600');
    return response.writeHead(204).end();
  }
  const send = (status: number, body: unknown, headers: Record<string, string> = {}) =>
    response
      .writeHead(status, { 'content-type': 'application/json', 'cache-control': 'no-store', ...headers })
      .end(JSON.stringify(body));
  if (request.method !== 'POST') return send(405, { errors: [{ message: 'Operations are posted' }] });

  let operation: { query: string; variables?: Record<string, unknown>; operationName?: string };
  let document: DocumentNode | readonly GraphQLError[];
  try {
    operation = JSON.parse(await readBody(request));
    document = readDocument(operation.query);
    if (typeof (operation.variables ?? {}) !== 'object') throw new Error('Variables come as a record');
  } catch (error) {
    return send(400, { errors: [{ message: error instanceof Error ? error.message : 'Unreadable request' }] });
  }
  // Documents that fail validation get a 400, while errors during execution go out with status 200
  // beside the data.
  if (isErrors(document)) return send(400, { errors: document });

  const wanted = getOperationAST(document, operation.operationName);
  const name = wanted?.name?.value ?? '';
  const behaviour = takeBehaviour(worldOf(request), name, operation.variables);
  // Leaves the request without an answer, so the client waits until it gives up.
  if (behaviour?.never) return;
  if (behaviour?.delay) await wait(behaviour.delay);
  if (behaviour?.html)
    return response.writeHead(behaviour.html.status, { 'content-type': 'text/html' }).end(behaviour.html.body);

  const context = createContext({ shop, house, origin: url.origin }, request, wanted?.operation === 'mutation');
  const errors = behaviour && toErrors(behaviour);
  // Planned errors are sent without executing, so a mutation changes nothing. With lost, further
  // down, the operation has already run when the answer breaks off.
  if (errors) return send(200, { data: null, errors }, context.headers);
  const result = await execute({
    schema,
    document,
    contextValue: context,
    variableValues: operation.variables,
    operationName: operation.operationName,
  });
  // Logs what resolvers threw unexpectedly; a GraphQLError is an ordinary answer and is passed
  // over.
  for (const error of result.errors ?? [])
    if (error.originalError && !(error.originalError instanceof GraphQLError)) console.error(error.originalError);
  if (behaviour?.lost) return breakOff(response);
  return send(200, { ...result, data: mergeData(result.data, behaviour?.data) }, context.headers);
}
