import { createMMKV } from 'react-native-mmkv';

import { createCustomStorage } from './customStorage';

const raw = createMMKV({ id: 'stores' });

it('gives back maps, sets, dates and what they hold', () => {
  const state = {
    pickups: new Map([['12', { startedAt: new Date('2026-02-03T10:00:00Z'), codes: new Set(['a']) }]]),
    askedAt: new Date(0),
    never: null,
    list: [1, 'two', false, { three: 3 }],
  };
  createCustomStorage<typeof state>().setItem('@some-store', { state, version: 2 });
  expect(createCustomStorage<typeof state>().getItem('@some-store')).toEqual({ state, version: 2 });
});

it.each(['{"state":{"a"', 'null', '{"version":1}', '{"state":{"a":{"@type":"map","value":7}}}'])(
  'takes the broken item %s for a missing one',
  (text) => {
    raw.set('@broken-store', text);
    expect(createCustomStorage().getItem('@broken-store')).toBeNull();
  },
);
