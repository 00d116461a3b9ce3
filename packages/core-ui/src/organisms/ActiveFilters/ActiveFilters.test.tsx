import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { addFilters, removeAllFilters, useFiltersStore } from 'core-stores';

import { ActiveFilters } from './ActiveFilters';
import { extractor, mapFilterTitle } from './chips';

const nine = { type: 'footwear', value: '9' };
const chip = (name: string) => ({ type: 'size', name: `${name} 9`, typeName: 'Shoes', id: { ...nine, name } });
const { dispatch } = useFiltersStore.getState().Home;
const sizes = () => useFiltersStore.getState().Home.filtersMap.get('size')?.values;

afterEach(() => act(() => removeAllFilters(dispatch)));

it.each([
  ['White', { type: 'color', id: '7', name: 'White' }],
  ['Price 10 to 90 EUR', { type: 'price', name: 'Price 10 to 90 EUR' }],
  ['SHOES: US 9', chip('us')],
  ['CLOTHING: M', { type: 'size', name: 'M', typeName: 'Clothing', id: { type: 'clothing', name: 'int', value: 'M' } }],
  ['CLOTHING M', { type: 'size', name: 'M', id: { type: 'clothing', name: 'int', value: 'M' } }],
  ['INT M', { type: 'size', name: 'M', id: { name: 'int', value: 'M' } }],
])('calls a chip “%s”', (title, item) => expect(mapFilterTitle(item)).toBe(title));

it('tells values apart that two filters or two size systems share', () => {
  const chips = [chip('US'), chip('UK'), { type: 'color', id: '7' }, { type: 'category', id: '7' }];
  expect(new Set(chips.map(extractor)).size).toBe(4);
});

it('takes out one size and waits for the answer, whatever that still marks', () => {
  const data = [chip('US'), chip('UK')];
  addFilters(dispatch, {
    filterKey: 'size',
    filters: [
      { ...nine, name: 'US' },
      { ...nine, name: 'UK' },
    ],
  });
  render(<ActiveFilters data={data} stack="Home" />);
  const first = () => screen.getByRole('button', { name: /US 9/ });
  fireEvent.press(first());
  expect(sizes()).toEqual([{ ...nine, name: 'UK' }]);
  expect(first()).toBeBusy();

  screen.rerender(<ActiveFilters data={[...data]} stack="Home" />);
  expect(first()).not.toBeBusy();
  // It is in force no more, so there is no answer to wait for.
  fireEvent.press(first());
  expect(first()).not.toBeBusy();
});

it('a value that is chosen again before an answer came can be taken out again', () => {
  const choose = () => addFilters(dispatch, { filterKey: 'size', filters: [{ ...nine, name: 'US' }] });
  choose();
  render(<ActiveFilters data={[chip('US')]} stack="Home" />);
  const only = () => screen.getByRole('button', { name: /US 9/ });
  fireEvent.press(only());
  expect(only()).toBeBusy();
  act(choose);
  expect(only()).not.toBeBusy();
  fireEvent.press(only());
  expect(sizes()).toBeUndefined();
});
