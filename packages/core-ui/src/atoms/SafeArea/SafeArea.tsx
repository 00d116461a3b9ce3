import type { ComponentProps } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

/** A style of the caller replaces the one that fills the parent. */
export const SafeArea = (props: ComponentProps<typeof SafeAreaView>) => <SafeAreaView style={{ flex: 1 }} {...props} />;
