import { useStackReleases, useTranslation } from 'core-hooks';
import { useRegistrationStore } from 'core-stores';
import { Box, Button, Center, ClosingIn, Footer, Row, Text } from 'core-ui';
import { Logger } from 'core-utils';

/** Room for the text of any language, in two lines. Where the countdown leaves less, the button has a line of its own. */
const BUTTON_WIDTH = 152;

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
      <Row flex={1} wide wrap="wrap" px="s16" py="s6" gap="s12" align="center" justify="center">
        {closedAt && (
          <Center minW="33%" pl="s8">
            <ClosingIn date={closedAt} />
          </Center>
        )}
        <Box flex={1} minW={BUTTON_WIDTH} my="s6">
          {entry?.isFinished ? (
            <Text fontWeight="heavy" color="status.success" textAlign="center" textTransform="uppercase">
              {t('screens.raffleDetail.registrationFinished')}
            </Text>
          ) : (
            <Button onPress={enter}>{t('screens.raffleDetail.enterRaffle')}</Button>
          )}
        </Box>
      </Row>
    </Footer>
  );
}
