import { createReadStream } from 'node:fs';
import { stat } from 'node:fs/promises';
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import type { Duplex } from 'node:stream';
import { pipeline } from 'node:stream/promises';

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webm': 'video/webm',
  '.woff2': 'font/woff2',
};

async function sizeOf(file: string) {
  const found = await stat(file).catch(() => undefined);
  return found?.isFile() ? found.size : undefined;
}

/** Answers with a file of `folder`, in parts where a video player asks for them. Gives false when there is none. */
export async function serveFile(
  folder: string,
  path: string,
  request: IncomingMessage,
  response: ServerResponse,
  cache: string,
) {
  const file = join(folder, normalize(`/${path}`));
  const size = await sizeOf(file);
  if (size === undefined) return false;
  const headers = {
    'accept-ranges': 'bytes',
    'cache-control': cache,
    'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
  };
  const range = request.headers.range?.match(/^bytes=(\d+)-(\d*)$/);
  const start = Number(range?.[1] ?? 0);
  const end = Math.min(Number(range?.[2] || size - 1), size - 1);
  if (range && start > end) {
    response.writeHead(416, { 'content-range': `bytes */${size}` }).end();
    return true;
  }
  if (range)
    response.writeHead(206, {
      ...headers,
      'content-length': end - start + 1,
      'content-range': `bytes ${start}-${end}/${size}`,
    });
  else response.writeHead(200, { ...headers, 'content-length': size });
  // A shopper who leaves, or a build that is replaced at this moment, ends the answer half-way.
  await pipeline(createReadStream(file, range ? { start, end } : {}), response).catch(() => response.destroy());
  return true;
}

function forwardTo(bundler: string, request: IncomingMessage, response: ServerResponse) {
  const { host, port, hostname } = new URL(bundler);
  const onward = forward(
    { hostname, port, path: request.url, method: request.method, headers: { ...request.headers, host } },
    (answer) => {
      response.writeHead(answer.statusCode ?? 502, answer.headers);
      answer.pipe(response);
    },
  );
  onward.on('error', () =>
    response.writeHead(502, { 'content-type': 'text/plain' }).end('The bundler is still starting. Reload in a moment.'),
  );
  request.pipe(onward);
}

/** The bundler tells the page over this connection what was saved. */
export function connectToBundler(bundler: string, request: IncomingMessage, socket: Duplex, head: Buffer) {
  const { host, hostname, port } = new URL(bundler);
  const onward = connect(Number(port), hostname, () => {
    const headers = Object.entries({ ...request.headers, host }).map(([name, value]) => `${name}: ${value}\r\n`);
    onward.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
    onward.write(head);
    socket.pipe(onward).pipe(socket);
  });
  onward.on('error', () => socket.destroy());
  socket.on('error', () => onward.destroy());
}

/** The app's web build: every path without a file is one of the app's own addresses. */
export async function serveWebBuild(
  web: string | undefined,
  url: URL,
  request: IncomingMessage,
  response: ServerResponse,
) {
  if (!web) return response.writeHead(404).end();
  if (web.startsWith('http')) return forwardTo(web, request, response);
  const path = decodeURIComponent(url.pathname);
  const cache =
    path.startsWith('/_expo/') || path.startsWith('/assets/') ? 'public, max-age=31536000, immutable' : 'no-cache';
  if (extname(path) && (await serveFile(web, path, request, response, cache))) return;
  if (path.startsWith('/_expo/') || path.startsWith('/assets/')) return response.writeHead(404).end();
  if (!(await serveFile(web, 'index.html', request, response, 'no-cache'))) response.writeHead(404).end();
}
