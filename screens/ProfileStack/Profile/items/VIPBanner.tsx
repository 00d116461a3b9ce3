/*
 * Draws a pressable card with the club's title, the amount still missing and the benefits. A press
 * on it opens the club.
 */
import { byBrand, Config } from 'core-config';
import { useLoyalty, useStackProfile, useTranslation } from 'core-hooks';
import { Box, Center, PressableScale, Svg, Text, VIPBenefits } from 'core-ui';
import { formatCurrency } from 'core-utils';

/** Tells members how far the highest level is, and what it brings. */
export function VIPBanner() {
  const { t } = useTranslation();
  const { goClub } = useStackProfile();
  // While missing is null, the line is laid out with 100 but stays invisible and hidden from
  // screen readers. Afterwards 35 shows as 35, and -5 shows as 0, as the amount is never let below
  // zero.
  const { missing, currency } = useLoyalty(true);
  const titleColor = byBrand({ trovana: 'singletons.white', lumisse: 'primary.base' });
  // The curve comes first among the card's children, so the texts are drawn over it, and it takes
  // no touches, so presses reach the card.
  return (
    <Box pt="s24">
      <Box borderRadius="rb8" overflow="hidden">
        <PressableScale
          onPress={goClub}
          bg={byBrand({ trovana: 'primary.base', lumisse: 'surface.lightX' })}
          align="center"
          px="s16"
          py="s24"
        >
          {Config.IS_TROVANA && (
            <Center absolute inset={0} opacity={0.5} pointerEvents="none">
              <Svg name="vip-curve" />
            </Center>
          )}
          <Text fontSize="md" fontWeight="heavy" color={titleColor} textAlign="center" textTransform="uppercase">
            {t('screens.club.title')}
          </Text>
          {/* Its room is there from the start, or the rows below would move under a finger. */}
          <Text
            fontSize="2xs"
            color={titleColor}
            textAlign="center"
            opacity={missing === null ? 0 : 1}
            aria-hidden={missing === null}
          >
            {t('screens.club.subtitle', { price: formatCurrency(Math.max(0, missing ?? 100), currency) })}
          </Text>
          <Box h="s24" />
          <VIPBenefits />
        </PressableScale>
      </Box>
    </Box>
  );
}
