import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { House } from './data/types';
import { startSampleShop } from './server';

/** Starts the shop at a free port, for tests. */
export async function openShop(house?: House, web?: string) {
  const probe = createServer();
  await new Promise<void>((resolve) => probe.listen(0, '127.0.0.1', resolve));
  const { port } = probe.address() as AddressInfo;
  await new Promise((resolve) => probe.close(resolve));
  const [close] = await startSampleShop([{ port, house, web }]);
  return { address: `http://localhost:${port}`, close: close ?? (async () => {}) };
}

export class Refusal extends Error {
  constructor(readonly errors: { message: string; extensions?: { code?: string; fields?: { name: string }[] } }[]) {
    super(errors.map(({ message }) => message).join(', '));
  }

  get code() {
    return this.errors[0]?.extensions?.code;
  }

  get fields() {
    return this.errors[0]?.extensions?.fields?.map(({ name }) => name);
  }
}

/** Somebody with the app: keeps the session's cookie and the newest token, as the app does. */
export class Shopper {
  token: string | null = null;
  private cookie = '';

  constructor(
    private readonly address: string,
    private readonly shop: string,
  ) {}

  async ask<Answer = unknown>(document: string, variables: Record<string, unknown> = {}): Promise<Answer> {
    const response = await fetch(`${this.address}/${this.shop}/graphql/`, {
      method: 'POST',
      headers: {
        'content-type': 'application/json',
        cookie: this.cookie,
        ...(this.token && { authorization: `Bearer ${this.token}` }),
      },
      body: JSON.stringify({ query: document, variables }),
    });
    this.cookie = response.headers.get('set-cookie')?.split(';')[0] ?? this.cookie;
    const { data, errors } = (await response.json()) as { data: Answer; errors?: Refusal['errors'] };
    if (errors) throw new Refusal(errors);
    this.token = response.headers.get('x-authorization-token');
    return data;
  }
}
