import { useStackHome, useTranslation } from 'core-hooks';
import { Box, Button, Image, PressableOpacity, Text } from 'core-ui';
import { useWindowDimensions } from 'react-native';

import type { InspirationItem } from './data';

export function Item({ uuid, title, subtitle, image }: InspirationItem) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { goWishlistDetail } = useStackHome();
  const open = () => goWishlistDetail({ uuid });
  return (
    <Box bg="surface.light">
      {/* The button below says the same to readers of the screen. */}
      <PressableOpacity onPress={open} accessible={false}>
        <Box w={width} h={width} bg="singletons.black">
          <Image source={image} recyclingKey={image} width={width} height={width} />
        </Box>
      </PressableOpacity>
      <Box px="s16" pt="s16" pb="s36" gap="s4">
        <Text fontFamily="orvek" fontSize="xl" m={0}>
          {title}
        </Text>
        <Text fontFamily="orvek" fontSize="xs" m={0} pb="s12">
          {t(subtitle)}
        </Text>
        <Button onPress={open}>{t('general.explore')}</Button>
      </Box>
    </Box>
  );
}
