import { fireEvent, render, screen } from '@testing-library/react-native';

import { LinkSelect } from './LinkSelect';

const items = ['Red', 'Blue', 'Green'].map((title) => ({ id: title, title, value: title.toLowerCase() }));

it.each([
  ['single', ['Blue'], ['red', 'blue', null, 'blue']],
  ['multiple', ['Red', 'Blue'], ['red', 'blue', null, 'blue']],
] as const)('takes one choice or several: %s', (mode, ticked, reported) => {
  const onPress = jest.fn();
  const { rerender } = render(<LinkSelect items={items} mode={mode} onPress={onPress} type="colours" />);
  const findTicked = () => screen.getAllByRole('checkbox', { checked: true }).map((row) => row.props.testID);
  const idsOf = (titles: readonly string[]) =>
    titles.map((title) => `filter-colours-${items.findIndex(({ id }) => id === title)}-ID`);

  for (const title of ['Red', 'Blue', 'Blue', 'Blue']) fireEvent.press(screen.getByText(title));
  expect(findTicked()).toEqual(idsOf(ticked));
  expect(onPress.mock.calls.flat()).toEqual(reported);

  rerender(<LinkSelect items={items} mode={mode} onPress={onPress} type="colours" defaultSelected={['Green']} />);
  expect(findTicked()).toEqual(idsOf(['Green']));
});
