import { type HomeCarouselItem, InfiniteCarousel } from 'core-ui';
import type { SharedValue } from 'react-native-reanimated';

interface Props {
  data: HomeCarouselItem[];
  scrollY: SharedValue<number>;
}

export const Discover = ({ data, scrollY }: Props) => <InfiniteCarousel data={data} scrollY={scrollY} />;
