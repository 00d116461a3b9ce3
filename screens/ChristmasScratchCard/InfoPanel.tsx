import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { Box, Stagger, Text } from 'core-ui';

export function InfoPanel({ expiration }: { expiration?: string | null }) {
  const { t } = useTranslation();
  return (
    <Box px="s24" pb="s60">
      <Stagger initialEnteringDelay={duration.d600} stagger={duration.d200}>
        <Text color="singletons.white" textAlign="center">
          {t('screens.scratchCard.title')}
        </Text>
        <Text fontSize="2xs" color="textSecondary" textAlign="center" pt="s8">
          {expiration}
        </Text>
      </Stagger>
    </Box>
  );
}
