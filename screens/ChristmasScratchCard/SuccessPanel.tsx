import type { ScratchCardPrizeDataFragment } from 'core-api';
import { useDeepLinkNavigation, useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { ABox, Box, Button, Text } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

import { logCardAction } from './log';

const after = (delay: number) => FadeIn.delay(delay);

export function SuccessPanel({ hint, link, isOpened }: ScratchCardPrizeDataFragment & { isOpened: boolean }) {
  const { t } = useTranslation();
  const follow = useDeepLinkNavigation('Home');
  const use = () => {
    void logCardAction('click_to_category');
    follow(link)();
  };
  return (
    <Box px="s24" pb="s60" gap="s16" aria-live="polite">
      {!isOpened && (
        <ABox entering={after(duration.d300)}>
          <Text
            fontSize="2xl"
            fontWeight="heavy"
            textTransform="uppercase"
            color="singletons.white"
            textAlign="center"
          >{`${t('general.youWon')}!`}</Text>
        </ABox>
      )}
      <ABox entering={after(duration.d400)}>
        <Text fontWeight="heavy" color="singletons.white" textAlign="center">{`${t('general.congratulation')}!`}</Text>
        <Text color="singletons.white" textAlign="center">
          {hint}
        </Text>
      </ABox>
      {link && (
        <ABox entering={after(duration.d500)}>
          <Button variant="solidLight" onPress={use}>
            {link.title}
          </Button>
        </ABox>
      )}
    </Box>
  );
}
