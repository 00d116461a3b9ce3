import { useStackReleases } from 'core-hooks';
import { Box, Image, PressableOpacity, PressableScale, Skeleton } from 'core-ui';

const HEIGHTS = { large: 362, small: 162 };

export interface ProductImageProps {
  uri?: string;
  size?: keyof typeof HEIGHTS;
  isLoading?: boolean;
  /** The picture's place in the gallery. */
  index: number;
  releaseId: string;
  /** The release's, for readers of the screen. */
  title?: string | null;
  pressable?: 'opacity' | 'scale';
}

function ProductImageComponent({
  uri,
  size = 'large',
  isLoading = false,
}: Pick<ProductImageProps, 'uri' | 'size' | 'isLoading'>) {
  const height = HEIGHTS[size];
  return (
    <Box wide h={height} bg="backgroundLight">
      {isLoading && <Skeleton wide h={height} />}
      {!isLoading && uri && <Image source={uri} width="100%" height={height} />}
    </Box>
  );
}

/** A picture that opens the gallery at its own place. */
export function ProductImage({ index, releaseId, title, pressable = 'opacity', ...picture }: ProductImageProps) {
  const { goReleasesGallery } = useStackReleases();
  const button = {
    // An empty place has nothing to enlarge.
    disabled: !picture.uri,
    onPress: () => goReleasesGallery(releaseId, index),
    accessibilityLabel: [title, index + 1].filter(Boolean).join(', '),
  };
  return pressable === 'scale' ? (
    <PressableScale {...button}>
      <ProductImageComponent {...picture} />
    </PressableScale>
  ) : (
    <PressableOpacity opacityStrength="xLow" {...button}>
      <ProductImageComponent {...picture} />
    </PressableOpacity>
  );
}
