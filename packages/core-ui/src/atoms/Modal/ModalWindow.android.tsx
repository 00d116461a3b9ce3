import { Portal, PortalHost } from '@gorhom/portal';
import { useBackHandler } from 'core-hooks';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import type { ModalWindowProps } from './ModalWindow.types';

const HOST = 'modals';

function Layer({ onClose, children }: Omit<ModalWindowProps, 'isVisible'>) {
  useBackHandler(() => {
    onClose();
    return true;
  });
  return (
    // An open sheet is drawn after the host, and a dialog can ask about what was pressed in it.
    <Animated.View entering={FadeIn} exiting={FadeOut} style={[StyleSheet.absoluteFill, { zIndex: 1 }]}>
      {children}
    </Animated.View>
  );
}

/** The platform's own modals are windows of their own here, which would cover the app's alerts. */
export const ModalWindow = ({ isVisible, ...layer }: ModalWindowProps) => (
  <Portal hostName={HOST}>{isVisible && <Layer {...layer} />}</Portal>
);

export const ModalHost = () => <PortalHost name={HOST} />;
