import type { ScratchCardPrizeDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { ARow, Box, CopyButton, Image, Text } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

import { logCardAction } from './log';

interface Props extends ScratchCardPrizeDataFragment {
  expires?: string | null;
  isOpened: boolean;
}

export function Prize({ title, subtitle, image, code, expires, isOpened }: Props) {
  const { t } = useTranslation();
  const entering = isOpened ? FadeIn.delay(duration.d300).duration(duration.d350) : undefined;
  return (
    <ARow flex={1} align="stretch" entering={entering}>
      <Box w="50%" bg="backgroundLight">
        {image && <Image source={image} width="100%" height="100%" contentFit="cover" />}
      </Box>
      <Box w="50%" bg="status.error" p="s12" gap="s4" justify="center" align="center">
        <Text fontSize="xl" fontWeight="heavy" color="singletons.white" numberOfLines={1}>
          {title}
        </Text>
        <Text fontSize="2xs" color="singletons.white" textAlign="center" numberOfLines={2}>
          {subtitle}
        </Text>
        <Text fontSize="2xs" color="singletons.white">{`${t('general.code')}:`}</Text>
        {code && <CopyButton code={code} color="tertiary" onPress={() => void logCardAction('copy')} />}
        <Text fontSize="3xs" color="singletons.white" textAlign="center">
          {expires}
        </Text>
      </Box>
    </ARow>
  );
}
