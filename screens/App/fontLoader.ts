import { fonts } from 'core-theme';
import { loadAsync } from 'expo-font';

export const fontLoader = () => loadAsync(fonts);
