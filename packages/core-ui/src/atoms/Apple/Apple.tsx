/*
 * Draws its children on Apple devices, and nothing elsewhere.
 */
import { Device } from 'core-theme';
import type { ReactNode } from 'react';

export const Apple = ({ children }: { children?: ReactNode }) => (Device.isApple ? children : null);
