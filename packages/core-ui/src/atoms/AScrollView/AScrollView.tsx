import Animated from 'react-native-reanimated';

import { ScrollView } from './ScrollView';

/** Hands its scroll position to animations: `onScroll` takes an animated scroll handler. */
export const AScrollView = Animated.createAnimatedComponent(ScrollView);
