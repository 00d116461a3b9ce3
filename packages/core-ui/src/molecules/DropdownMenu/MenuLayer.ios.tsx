import { useLayer } from 'core-hooks';

import { FullWindowOverlay } from '../../atoms/FullWindowOverlay';
import type { ModalWindowProps } from '../../atoms/Modal/ModalWindow.types';

/** A choice may open a dialog or the share sheet. They would not come up while one of the platform's modals still leaves. */
export const MenuLayer = ({ isVisible, onClose, children }: ModalWindowProps) =>
  useLayer(isVisible, onClose) ? <FullWindowOverlay>{children}</FullWindowOverlay> : null;
