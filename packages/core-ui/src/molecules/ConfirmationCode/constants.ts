import { Platform } from 'react-native';

/** A cell's size in points. */
export const HEIGHT = 56;
export const WIDTH = 48;

/** Phones offer the code of a text message that has just arrived. Android has a word of its own for it. */
export const autoComplete = Platform.OS === 'android' ? 'sms-otp' : 'one-time-code';
