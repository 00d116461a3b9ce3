import { spacing } from 'core-theme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export const useOffsetBottom = () => (useSafeAreaInsets().bottom > 0 ? spacing.s20 : spacing.s8);
