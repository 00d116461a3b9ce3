import type { ReactNode } from 'react';

export interface ModalWindowProps {
  isVisible: boolean;
  onClose: () => void;
  children: ReactNode;
}
