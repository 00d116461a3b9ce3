import { Device } from 'core-theme';
import { Fragment, type ReactNode } from 'react';
import { FullWindowOverlay as AppleOverlay } from 'react-native-screens';

const Overlay = Device.isApple ? AppleOverlay : Fragment;

/** Lifts its children over modal screens and dialogs. Only Apple's phones keep those in a layer of their own. */
export const FullWindowOverlay = ({ children }: { children?: ReactNode }) => <Overlay>{children}</Overlay>;
