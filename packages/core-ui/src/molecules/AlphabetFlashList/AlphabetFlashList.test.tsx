import { act, fireEvent, render, screen } from '@testing-library/react-native';
import 'locales';

import { AlphabetFlashList } from './AlphabetFlashList';

const NAMES = ['Austria', 'Belgium', 'Croatia', 'Denmark', 'Estonia', 'Finland', 'Germany', 'Ireland'];

/** Phones and browsers tell the size of a row a moment after it was drawn. */
const findSizeReport = async (name: string) => {
  let view = (await screen.findByText(name)).parent;
  while (view && !view.props.onLayout) view = view.parent;
  const { onLayout } = view?.props ?? {};
  return () => onLayout({ nativeEvent: { layout: { x: 0, y: 0, width: 400, height: 50 } } });
};

it('a search goes on when rows tell their size that it has just taken away', async () => {
  render(<AlphabetFlashList data={NAMES.map((name) => ({ name }))} />);
  const tellSize = await findSizeReport('Germany');
  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'Ire');
  act(tellSize);
  expect(screen.getByText('Ireland')).toBeOnTheScreen();
  expect(screen.queryByText('Germany')).toBeNull();
});
