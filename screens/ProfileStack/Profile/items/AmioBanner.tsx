/*
 * Draws a wide pressable card that opens the shop's chat. It calls the hook without an argument,
 * so unlike the sign for bars it gives no haptics.
 */
import { byBrand, Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { Box, Center, PressableScale, Svg, Text } from 'core-ui';

import { useOpenAmioChat } from './useOpenAmioChat';

/**
 * Worked out once, when the module loads. The sign and the title share it, while the smaller line
 * picks a colour of its own.
 */
const COLOR = byBrand({ trovana: 'singletons.white', lumisse: 'primary.base' });

export function AmioBanner() {
  const { t } = useTranslation();
  const openChat = useOpenAmioChat();
  // The outer box clips the curve, which is scaled to 1.2 and would stick out of the card. The
  // curve takes no touches, so presses reach the card.
  return (
    <Box borderRadius="rb8" overflow="hidden">
      <PressableScale
        onPress={openChat}
        bg={byBrand({ trovana: 'primary.base', lumisse: 'surface.lightX' })}
        align="center"
        py="s24"
      >
        {Config.IS_TROVANA && (
          <Center
            absolute
            inset={0}
            opacity={0.6}
            pointerEvents="none"
            style={{ transform: [{ scale: 1.2 }, { rotate: '180deg' }] }}
          >
            <Svg name="vip-curve" />
          </Center>
        )}
        <Svg name="chat" size="s28" color={COLOR} />
        <Box h="s16" />
        <Text
          fontSize="xs"
          fontWeight="heavy"
          color={COLOR}
          textAlign="center"
          textTransform="uppercase"
          m={0}
          px="s36"
          pb="s16"
        >
          {t('screens.profile.supportTitle')}
        </Text>
        <Text fontSize="2xs" color={byBrand({ trovana: 'singletons.white', lumisse: 'textPrimary' })} m={0}>
          {t('screens.profile.startLiveChat')}
        </Text>
      </PressableScale>
    </Box>
  );
}
