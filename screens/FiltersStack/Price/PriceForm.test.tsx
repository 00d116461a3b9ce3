import { fireEvent, render, screen } from '@testing-library/react-native';

import { PriceForm } from './PriceForm';

it('never hands on half-typed amounts, whichever field was left', () => {
  const submit = jest.fn();
  render(<PriceForm range={[80, 300]} chosen={{ min: '80', max: '300' }} currency="EUR" onSubmit={submit} />);
  fireEvent.changeText(screen.getByDisplayValue('80'), '');
  fireEvent.changeText(screen.getByDisplayValue('300'), '1 50,5');
  fireEvent(screen.getByDisplayValue('1 50,5'), 'blur');
  expect(submit).toHaveBeenLastCalledWith({ min: '80', max: '150.5' });
});

it('waits for the maximum when the minimum lies above it, and takes an emptied field for no bound', () => {
  const submit = jest.fn();
  render(<PriceForm range={[80, 300]} chosen={{ min: '90', max: '150' }} currency="EUR" onSubmit={submit} />);
  fireEvent.changeText(screen.getByDisplayValue('90'), '200');
  fireEvent(screen.getByDisplayValue('200'), 'blur');
  expect(submit).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByDisplayValue('150'), '250');
  fireEvent(screen.getByDisplayValue('250'), 'blur');
  expect(submit).toHaveBeenLastCalledWith({ min: '200', max: '250' });

  fireEvent.changeText(screen.getByDisplayValue('250'), '');
  fireEvent(screen.getByDisplayValue(''), 'blur');
  expect(submit).toHaveBeenLastCalledWith({ min: '200', max: '300' });
});

it('lets go of a minimum that lies above a new maximum', () => {
  const submit = jest.fn();
  render(<PriceForm range={[80, 300]} chosen={{ min: '200', max: '300' }} currency="EUR" onSubmit={submit} />);
  fireEvent.changeText(screen.getByDisplayValue('300'), '120');
  fireEvent(screen.getByDisplayValue('120'), 'blur');
  expect(submit).toHaveBeenLastCalledWith({ min: '80', max: '120' });
});

it('counts what was typed when the screen is left from within the field', () => {
  const submit = jest.fn();
  const form = <PriceForm range={[80, 300]} chosen={{ min: '80', max: '300' }} currency="EUR" onSubmit={submit} />;
  render(form).unmount();
  expect(submit).not.toHaveBeenCalled();
  render(form);
  fireEvent.changeText(screen.getByDisplayValue('300'), '120');
  screen.unmount();
  expect(submit.mock.calls).toEqual([[{ min: '80', max: '120' }]]);
});
