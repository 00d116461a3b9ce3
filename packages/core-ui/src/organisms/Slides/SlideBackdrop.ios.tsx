import MaskedView from '@react-native-masked-view/masked-view';
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { gradient } from './gradient';

/** The picture's lower end blurs little by little. */
export const SlideBackdrop = () => (
  <MaskedView
    style={StyleSheet.absoluteFill}
    maskElement={<LinearGradient {...gradient} style={StyleSheet.absoluteFill} />}
  >
    <BlurView tint="dark" intensity={60} style={StyleSheet.absoluteFill} />
  </MaskedView>
);
