import { useNavigation } from '@react-navigation/native';

import type { AppNavigation } from './moves';

export const useAppNavigation = () => useNavigation<AppNavigation>();
