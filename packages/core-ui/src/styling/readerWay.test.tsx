import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Modal } from '../atoms/Modal';
import { PressableOpacity } from '../atoms/PressableOpacity';
import { Text } from '../atoms/Text';
import * as readerFocus from './readerFocus';

const focusReader = jest.spyOn(readerFocus, 'focusReader').mockImplementation();

function Page() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <PressableOpacity onPress={() => setIsOpen(true)}>
        <Text>Delete</Text>
      </PressableOpacity>
      <Modal isVisible={isOpen} onClose={() => setIsOpen(false)}>
        <Modal.Cancel title="Cancel" onPress={() => setIsOpen(false)} />
      </Modal>
    </>
  );
}

it('readers of the screen return to what has opened a dialog, whatever closes it', () => {
  render(<Page />);
  fireEvent.press(screen.getByText('Delete'), { currentTarget: 'the opener' });
  focusReader.mockClear();
  fireEvent.press(screen.getByText('Cancel'), { currentTarget: 'another one' });
  expect(focusReader.mock.calls).toEqual([['the opener']]);
});
