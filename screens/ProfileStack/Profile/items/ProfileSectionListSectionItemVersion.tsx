import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { Box, Text } from 'core-ui';

import { AmioBanner } from './AmioBanner';

/** The list's end: somebody to talk to, and the version that they will ask for. */
export function ProfileSectionListSectionItemVersion({ isLoading }: { isLoading: boolean }) {
  const { t } = useTranslation();
  if (isLoading) return null;
  return (
    <Box pt="s24">
      <AmioBanner />
      <Text fontSize="3xs" textAlign="center" m={0} pt="s24">
        {`${t('general.version')}: ${Config.VERSION}`}
      </Text>
    </Box>
  );
}
