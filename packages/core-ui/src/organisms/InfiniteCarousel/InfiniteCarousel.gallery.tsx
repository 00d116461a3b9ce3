import { useSharedValue } from 'react-native-reanimated';

import { Box } from '../../atoms/Box';
import { InfiniteCarousel } from './InfiniteCarousel';

const slides = [
  {
    image: '/img/scene/winter-court/tall.svg',
    video: { mobile: '/video/campaign/winter-court.mp4' },
    uptitle: 'Halvrik',
    title: 'White shoes. All winter.',
    subtitle: 'Halden in six new colours',
    action: {},
  },
  {
    image: '/img/scene/tailwind/tall.svg',
    video: { mobile: '/video/missing.mp4' },
    uptitle: 'Corvento',
    title: 'Run with the wind, and with a headline that is far too long for the two lines it may take',
    action: {},
  },
  { image: '/img/scene/winter-court/tall.svg', title: '' },
];

export default function Hero() {
  const scrollY = useSharedValue(0);
  return (
    <Box m={-16}>
      <InfiniteCarousel data={slides} scrollY={scrollY} />
      <Box h="s20" />
      <InfiniteCarousel data={[]} scrollY={scrollY} />
    </Box>
  );
}
