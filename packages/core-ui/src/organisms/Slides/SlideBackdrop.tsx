import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { gradient } from './gradient';

export const SlideBackdrop = () => <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />;
