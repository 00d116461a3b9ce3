import { useTranslation } from 'core-hooks';
import { Device } from 'core-theme';
import { Image, PressableOpacity } from 'core-ui';

import type { OutfitTile } from './useOpenOutfit';

/** The side of a tile. */
export const IMAGE_WIDTH = Device.widthPercentage(60);

interface Props extends OutfitTile {
  place: number;
  onPress: (outfit: OutfitTile) => void;
}

export function OutfitsListItem({ id, image, place, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <PressableOpacity
      w={IMAGE_WIDTH}
      h={IMAGE_WIDTH}
      mr="s5"
      bg="backgroundLight"
      onPress={() => onPress({ id, image })}
      accessibilityLabel={`${t('general.outfits')} ${place}`}
    >
      <Image source={image} recyclingKey={image} width="100%" height="100%" />
    </PressableOpacity>
  );
}
