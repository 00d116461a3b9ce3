import { Portal, PortalHost } from '@gorhom/portal';
import { useLayer } from 'core-hooks';
import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import type { ModalWindowProps } from './ModalWindow.types';

const HOST = 'modals';

/** The platform's own modals are windows of their own here, which would cover the app's alerts. */
export function ModalWindow({ isVisible, onClose, children }: ModalWindowProps) {
  const isShown = useLayer(isVisible, onClose);
  return (
    <Portal hostName={HOST}>
      {isShown && (
        // An open sheet is drawn after the host, and a dialog can ask about what was pressed in it.
        <Animated.View entering={FadeIn} exiting={FadeOut} style={[StyleSheet.absoluteFill, { zIndex: 1 }]}>
          {children}
        </Animated.View>
      )}
    </Portal>
  );
}

export const ModalHost = () => <PortalHost name={HOST} />;
