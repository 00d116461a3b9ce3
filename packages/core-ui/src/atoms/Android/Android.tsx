/*
 * Draws its children on Android, and nothing on other platforms.
 */
import { Device } from 'core-theme';
import type { ReactNode } from 'react';

export const Android = ({ children }: { children?: ReactNode }) => (Device.isAndroid ? children : null);
