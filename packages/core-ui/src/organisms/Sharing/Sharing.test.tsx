import { fireEvent, render, screen } from '@testing-library/react-native';

import { Sharing } from './Sharing';

it('shares the address once there is one', () => {
  const { rerender } = render(<Sharing title="Sneakers" url={null} />);
  expect(screen.queryByRole('button')).toBeNull();
  rerender(<Sharing title="Sneakers" url="https://shop.example/sneakers" />);
  fireEvent.press(screen.getByRole('button'));
  const content = { message: 'https://shop.example/sneakers', title: 'Sneakers' };
  expect(__services.calls).toContainEqual({ name: 'share.openShareSheet', args: [content, expect.anything()] });
});
