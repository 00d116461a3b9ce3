import { Gradient } from '../../atoms/Gradient';

/** Keeps the dark signs of the bar in sight above any picture. */
export const TopNavigationFade = () => (
  <Gradient
    colors={['rgba(255,255,255,0.9)', 'rgba(255,255,255,0.7)', 'rgba(255,255,255,0)']}
    locations={[0, 0.75, 1]}
  />
);
