import MaskedView from '@react-native-masked-view/masked-view';
import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';

import { Gradient } from '../../atoms/Gradient';
import { gradient } from './gradient';

/** The picture's lower end blurs little by little. */
export const SlideBackdrop = () => (
  <MaskedView style={StyleSheet.absoluteFill} maskElement={<Gradient {...gradient} />}>
    <BlurView tint="dark" intensity={60} style={StyleSheet.absoluteFill} />
  </MaskedView>
);
