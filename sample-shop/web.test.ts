import { connect, createServer } from 'node:net';

import { openShop } from './shopper';

test('a page that a bundler serves hears from it what was saved', async () => {
  const bundler = createServer((socket) => {
    socket.once('data', (request) => {
      const [, path] = String(request).split(' ');
      socket.end(`HTTP/1.1 101 Switching Protocols\r\n\r\nsaved behind ${path}`);
    });
  });
  const port = await new Promise<number>((resolve) =>
    bundler.listen(0, '127.0.0.1', () => {
      const address = bundler.address();
      resolve(typeof address === 'object' && address ? address.port : 0);
    }),
  );
  const shop = await openShop('trovana', `http://127.0.0.1:${port}`);

  const page = connect(Number(new URL(shop.address).port), '127.0.0.1');
  page.write('GET /hot HTTP/1.1\r\nHost: localhost\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n');
  let heard = '';
  for await (const part of page) heard += part;
  expect(heard).toContain('saved behind /hot');

  await shop.close();
  bundler.close();
});
