import { useLayer } from 'core-hooks';
import { Modal } from 'react-native';

import type { ModalWindowProps } from './ModalWindow.types';

/** The whole window, above everything that the app shows. */
export const ModalWindow = ({ isVisible, onClose, children }: ModalWindowProps) => (
  <Modal
    visible={useLayer(isVisible, onClose)}
    transparent
    statusBarTranslucent
    animationType="fade"
    onRequestClose={onClose}
  >
    {children}
  </Modal>
);

/** Where dialogs are drawn on Android; elsewhere they need no place. */
export const ModalHost = () => null;
