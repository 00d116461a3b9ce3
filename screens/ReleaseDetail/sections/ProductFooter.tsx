import { useStackReleases, useTranslation } from 'core-hooks';
import { useRegistrationStore } from 'core-stores';
import { Box, Button, Center, ClosingIn, Footer, Row, Text } from 'core-ui';
import { Logger } from 'core-utils';

interface Props {
  closedAt?: string | null;
  releaseId: string;
  onStartRegistration?: () => void;
}

/** How long a release is still open, and the way to take part or on with it. */
export function ProductFooter({ closedAt, releaseId, onStartRegistration }: Props) {
  const { t } = useTranslation();
  const { goRegistration, goSelectSize } = useStackReleases();
  const entry = useRegistrationStore(({ registrations }) => registrations.get(releaseId));

  const enter = () => {
    const { createRegistration, resetTerms } = useRegistrationStore.getState();
    if (!releaseId) return Logger.sentry.captureMessage('releaseId is required');
    if (entry?.size) {
      resetTerms(releaseId);
      goRegistration(releaseId);
      return;
    }
    onStartRegistration?.();
    createRegistration(releaseId);
    goSelectSize(releaseId);
  };

  return (
    <Footer>
      <Row flex={1} wide px="s16" gap="s12" align="center">
        {/* A third of the bar, or more where the units have long names: the button must not cover them. */}
        <Box minW="33%" maxW="55%" pl="s8">
          {closedAt && <ClosingIn date={closedAt} />}
        </Box>
        <Center flex={1}>
          {entry?.isFinished ? (
            <Text fontWeight="heavy" color="status.success" textAlign="center" textTransform="uppercase">
              {t('screens.raffleDetail.registrationFinished')}
            </Text>
          ) : (
            <Button onPress={enter}>{t('screens.raffleDetail.enterRaffle')}</Button>
          )}
        </Center>
      </Row>
    </Footer>
  );
}
