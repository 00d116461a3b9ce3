import type { IncomingMessage } from 'node:http';
import { graphql } from 'graphql';

import { createContext } from './context';
import { findShop } from './data/shops';
import type { House } from './data/types';
import { schema } from './graphql';

interface Shopper {
  /** The country shop's code. */
  shop?: string;
  house?: House;
  headers?: IncomingMessage['headers'];
}

/** Sends one of the app's operations to the shop as the app does, but without a network: for tests. */
export async function ask<Answer>(
  document: string,
  variables: Record<string, unknown> = {},
  { shop = 'en-uk', house = 'trovana', headers = {} }: Shopper = {},
): Promise<Answer> {
  const countryShop = findShop(shop);
  if (!countryShop) throw new Error(`There is no shop "${shop}"`);
  const request = { headers } as IncomingMessage;
  const { data, errors } = await graphql({
    schema,
    source: document,
    variableValues: variables,
    contextValue: createContext(countryShop, house, 'http://localhost:4100', request),
  });
  if (errors?.[0]) throw errors[0];
  return data as Answer;
}
