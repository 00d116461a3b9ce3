/*
 * Fixes the height once, at load; later window changes don't alter it.
 */
import { Device } from 'core-theme';
import { Dimensions } from 'react-native';

export const HERO_HEIGHT = Dimensions.get('window').height - Device.topNavigationHeight - 64;
