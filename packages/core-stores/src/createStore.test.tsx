import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import { createStore } from './createStore';

interface Person {
  name: string;
  age: number;
  cities: Map<string, { visits: number }>;
  friends: Map<string, string>;
  setName: (name: string) => void;
  visit: (city: string) => void;
}

const createPersonStore = () =>
  createStore<Person>((set) => ({
    name: 'Anna',
    age: 30,
    cities: new Map([['Brno', { visits: 1 }]]),
    friends: new Map(),
    setName: (name) =>
      set((state) => {
        state.name = name;
      }),
    visit: (city) =>
      set(({ cities }) => {
        cities.set(city, { visits: (cities.get(city)?.visits ?? 0) + 1 });
      }),
  }));

it('renews what an action touches and nothing else', () => {
  const store = createPersonStore();
  const listener = jest.fn();
  store.subscribe(listener);
  const before = store.getState();

  before.setName('Anna');
  expect(store.getState()).toBe(before);
  expect(listener).not.toHaveBeenCalled();

  before.visit('Brno');
  const after = store.getState();
  expect(after.cities.get('Brno')).toEqual({ visits: 2 });
  expect(before.cities.get('Brno')).toEqual({ visits: 1 });
  expect([after.friends, after.visit]).toEqual([before.friends, before.visit]);
  expect(after.friends).toBe(before.friends);
  expect(listener).toHaveBeenCalledTimes(1);
});

it('draws a component again only for the field that it reads', () => {
  const usePersonStore = createPersonStore();
  const onDraw = jest.fn();
  const { result } = renderHook(() => {
    onDraw();
    return usePersonStore.use.name();
  });
  act(() => usePersonStore.getState().visit('Brno'));
  expect(onDraw).toHaveBeenCalledTimes(1);
  act(() => usePersonStore.getState().setName('Eva'));
  expect(result.current).toBe('Eva');
});

/** Runs the module as the app's bundler builds it, with the React Compiler, which unit tests go without. */
function build(source: string, modules: Record<string, unknown>) {
  const { code } = jest.requireActual('@babel/core').transformSync(source, {
    filename: `${process.cwd()}/screens/Sample.tsx`,
    caller: { name: 'metro', bundler: 'metro', platform: 'ios', supportsReactCompiler: true },
  });
  const exported: { Sample?: ComponentType } = {};
  new Function('require', 'exports', code)((name: string) => modules[name] ?? jest.requireActual(name), exported);
  if (!exported.Sample) throw new Error('The module exports no Sample');
  return exported.Sample;
}

it('follows a field in a component that the React Compiler has been through', () => {
  const usePersonStore = createPersonStore();
  const Sample = build(
    `import { Text } from 'react-native';
     import { usePersonStore } from 'store';
     export const Sample = () => <Text>{usePersonStore.use.name()}</Text>;`,
    { store: { usePersonStore } },
  );
  render(<Sample />);
  act(() => usePersonStore.getState().setName('Eva'));
  expect(screen.getByText('Eva')).toBeTruthy();
});
