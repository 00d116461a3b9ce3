import { Image } from 'core-ui';
import type { SharedValue } from 'react-native-reanimated';

import type { MediaItem } from '../hooks/media';
import { PRODUCT_IMAGE_HEIGHT } from '../sizes';

interface Props {
  images: MediaItem[];
  /** The page's scroll offset. */
  translateY: SharedValue<number>;
  /** The first picture shows the print that the shopper chooses. */
  hasCustomization: boolean;
}

export function Images({ images }: Props) {
  const [first] = images;
  const source = first?.type === 'video' ? first.poster : first?.uri;
  return <Image source={source} width={PRODUCT_IMAGE_HEIGHT} height={PRODUCT_IMAGE_HEIGHT} contentFit="contain" />;
}
