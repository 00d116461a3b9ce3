import { Easing } from 'react-native';

const STOPS = 14;
const ease = Easing.bezier(0.42, 0, 0.58, 1);
const places = Array.from({ length: STOPS }, (_, stop) => stop / (STOPS - 1));

/** From clear at the top to black at the bottom. With two stops alone the eye would see where it begins. */
export const gradient = {
  colors: places.map((place) => `rgba(0, 0, 0, ${ease(place)})`) as [string, string, ...string[]],
  locations: places as [number, number, ...number[]],
};
