import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import { isIP } from 'node:net';

import { answerControl } from './control';
import { findShop } from './data/shops';
import type { House } from './data/types';
import { answerGraphql } from './graphql';
import { serveWebBuild } from './web';

export interface Site {
  port: number;
  /** The folder of an exported web build, or the address of a running bundler. */
  web?: string;
  /** Whose shop it is; Trovana's without it. */
  house?: House;
}

const isThisMachine = (address = '') => address === '::1' || address.replace('::ffff:', '').startsWith('127.');

/** A phone on the same network may shop here; only this machine may change how the shop behaves. */
export function mayControl(request: IncomingMessage) {
  const host = (request.headers.host ?? '').replace(/:\d+$/, '');
  const isOwnName =
    host === 'localhost' || (isIP(host.replace(/[[\]]/g, '')) > 0 && isThisMachine(host.replace(/[[\]]/g, '')));
  return isThisMachine(request.socket.remoteAddress) && isOwnName && !request.headers.origin;
}

async function answer(site: Site, request: IncomingMessage, response: ServerResponse) {
  const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
  if (url.pathname.startsWith('/control')) {
    if (!mayControl(request)) return response.writeHead(403).end();
    return answerControl(url, request, response);
  }
  const graphql = url.pathname.match(/^\/([a-z-]+)\/graphql\/?$/);
  if (graphql) {
    const shop = findShop(graphql[1] ?? '');
    if (!shop) return response.writeHead(404).end();
    return answerGraphql(shop, site.house ?? 'trovana', url, request, response);
  }
  return serveWebBuild(site.web, url, request, response);
}

export function startSampleShop(sites: Site[], host = '127.0.0.1') {
  return Promise.all(
    sites.map(
      (site) =>
        new Promise<() => Promise<void>>((resolve, reject) => {
          const server = createServer((request, response) => {
            answer(site, request, response).catch((error: unknown) => {
              console.error(error);
              if (!response.headersSent) response.writeHead(500, { 'content-type': 'text/plain' });
              response.end('The sample shop failed. Its log tells why.');
            });
          });
          server.once('error', reject);
          server.listen(site.port, host, () =>
            resolve(
              () =>
                new Promise((done) => {
                  server.close(() => done());
                  server.closeAllConnections();
                }),
            ),
          );
        }),
    ),
  );
}
