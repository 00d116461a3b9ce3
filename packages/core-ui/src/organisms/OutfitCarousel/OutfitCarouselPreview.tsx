import { useStackHome } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { testID } from '../../testID';

export interface ShownOutfit {
  id: string;
  uri: string;
}

interface Props {
  outfit?: ShownOutfit;
  /** For readers of the screen: outfits have no names of their own. */
  name: string;
}

export function OutfitCarouselPreview({ outfit, name }: Props) {
  const { goOutfitDetail } = useStackHome();
  return (
    <Box wide aspectRatio={1} bg="backgroundLight">
      {outfit ? (
        <PressableOpacity
          wide
          tall
          opacityStrength="low"
          onPress={() => goOutfitDetail(outfit.id, 'Home', outfit.uri)}
          accessibilityLabel={name}
          testID={testID.home.outfits(0)}
        >
          <Image source={outfit.uri} width="100%" height="100%" testID={testID.home.outfits(0)} />
        </PressableOpacity>
      ) : null}
    </Box>
  );
}
