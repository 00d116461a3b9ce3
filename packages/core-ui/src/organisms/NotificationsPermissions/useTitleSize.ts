import { useWindowDimensions } from 'react-native';

const SHORT_SCREEN = 700;

/** Pages that ask for something have one big title, which must leave room for the rest on a small phone. */
export const useTitleSize = () => (useWindowDimensions().height < SHORT_SCREEN ? 'lg' : '2xl');
