import { Dimensions } from 'react-native';

export const HERO_IMAGE_HEIGHT = Dimensions.get('window').width - 84;
