import { useStackHome, useTranslation } from 'core-hooks';
import { ABox, Image, PressableOpacity, Svg } from 'core-ui';
import { useWindowDimensions } from 'react-native';
import { clamp, FadeIn, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface Props {
  scrollY: SharedValue<number>;
  uri?: string | null;
  placeholderImage?: string;
}

const cover = { contentFit: 'cover', transition: null, style: { position: 'absolute' } } as const;

/** Stays where it is while the products slide over it. */
export function OutfitDetailHeader({ scrollY, uri, placeholderImage }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { goOutfitGallery } = useStackHome();
  const stay = useAnimatedStyle(() => ({ transform: [{ translateY: clamp(scrollY.get(), -width, width) }] }));
  const size = { width, height: width };
  return (
    <ABox w={width} h={width} bg="backgroundLight" style={stay}>
      {placeholderImage && <Image source={placeholderImage} {...size} {...cover} />}
      {uri && (
        <>
          <Image source={uri} {...size} {...cover} />
          <ABox absolute top="s8" right="s8" entering={FadeIn}>
            <PressableOpacity
              p="s12"
              opacityStrength="high"
              onPress={() => goOutfitGallery(uri)}
              accessibilityLabel={t('general.outfits')}
            >
              <Svg name="magnifying-glass-plus" />
            </PressableOpacity>
          </ABox>
        </>
      )}
    </ABox>
  );
}
