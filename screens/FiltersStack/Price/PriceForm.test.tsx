import { fireEvent, render, screen } from '@testing-library/react-native';

import { PriceForm } from './PriceForm';

it('never hands on half-typed amounts, whichever field was left', () => {
  const submit = jest.fn();
  render(<PriceForm range={[80, 300]} chosen={{ min: '80', max: '300' }} currency="EUR" onSubmit={submit} />);
  fireEvent.changeText(screen.getByDisplayValue('80'), '');
  fireEvent.changeText(screen.getByDisplayValue('300'), '1 50,5');
  fireEvent(screen.getByDisplayValue('1 50,5'), 'blur');
  expect(submit).toHaveBeenLastCalledWith({ min: '80', max: '150.5' });
  fireEvent.changeText(screen.getByDisplayValue('80'), '200');
  fireEvent(screen.getByDisplayValue('200'), 'blur');
  expect(submit).toHaveBeenLastCalledWith({ min: '150.5', max: '150.5' });
});
