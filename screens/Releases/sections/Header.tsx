import { useTranslation } from 'core-hooks';
import { Box, Text } from 'core-ui';

/** Greets whoever looks for a release: the second line reads on from the first. */
export function Header() {
  const { t } = useTranslation();
  return (
    <Box px="s16" py="s24">
      <Text fontSize="md" fontWeight="medium" m={0}>{`${t('general.hello')},`}</Text>
      <Text fontSize="sm" fontWeight="regular" color="textBody" m={0}>
        {t('screens.listing.title')}
      </Text>
    </Box>
  );
}
