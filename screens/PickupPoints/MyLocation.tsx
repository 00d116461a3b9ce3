import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { ABox, Center, GlyphIcon, PressableOpacity } from 'core-ui';
import { FadeIn, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import type { Region } from './regions';

const SIZE = 48;

interface Props {
  currentPosition?: Region;
  animateToRegion: (region: Region) => void;
  /** The upper edge of the sheet, which the button stands on. */
  sheetTop: SharedValue<number>;
}

/** Brings the map back to the shopper. */
export function MyLocation({ currentPosition, animateToRegion, sheetTop }: Props) {
  const { t } = useTranslation();
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: sheetTop.get() - SIZE - spacing.s16 }] }));
  if (!currentPosition) return null;
  return (
    <ABox absolute top={0} right={spacing.s16} style={place} entering={FadeIn}>
      <PressableOpacity
        onPress={() => animateToRegion(currentPosition)}
        accessibilityLabel={t('screens.onboarding.showNearbyPickupPoints')}
      >
        <Center
          w={SIZE}
          h={SIZE}
          borderRadius="r50"
          bg="surface.light"
          style={{ boxShadow: '0 2px 8px rgba(0, 0, 0, 0.25)' }}
        >
          <GlyphIcon name="my-location" size={spacing.s24} color="textPrimary" />
        </Center>
      </PressableOpacity>
    </ABox>
  );
}
