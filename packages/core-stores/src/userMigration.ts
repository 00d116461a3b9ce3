import { Config } from 'core-config';

interface ShopAddresses {
  shopUrl?: string | null;
  publicShopUrl?: string | null;
  site?: string | null;
}

/** The Austrian shops moved: their old addresses answer no more. By brand. */
const MOVES: Record<string, { from: string; to: string } | undefined> = {
  trovana: { from: 'trovana-eu.example', to: 'trovana-at.example' },
  lumisse: { from: 'lumisse-at.example', to: 'lumisse-at.example' },
};

function migrateToV2<TState extends ShopAddresses>(state: TState): TState {
  const move = MOVES[Config.APP];
  if (!move) return state;
  const { from, to } = move;
  const [oldAddress, newAddress] = [`https://www.${from}/at/`, `https://www.${to}/de/`];
  return {
    ...state,
    ...(state.shopUrl === `${oldAddress}graphql/` ? { shopUrl: `${newAddress}graphql/`, site: to } : {}),
    ...(state.publicShopUrl === oldAddress ? { publicShopUrl: newAddress } : {}),
  };
}

/** Brings a stored state of an earlier version of the user store up to date. */
export const migrateUser = <TState extends ShopAddresses>(state: TState, version: number) =>
  state && version === 1 ? migrateToV2(state) : state;
