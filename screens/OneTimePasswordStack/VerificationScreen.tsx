import { useTranslation } from 'core-hooks';
import { duration, spacing } from 'core-theme';
import { ABox, Box, Button, Footer, HeaderScreenInfo, Screen, ScrollView, Stagger } from 'core-ui';
import type { ComponentProps, ReactNode } from 'react';
import { FadeOut } from 'react-native-reanimated';

interface Props extends ComponentProps<typeof HeaderScreenInfo> {
  isShown: boolean;
  leave: () => void;
  /** The screen's own button, above the one that cancels. */
  action?: ReactNode;
  children?: ReactNode;
}

/** What the screens of the phone's verification have in common. */
export function VerificationScreen({ isShown, leave, action, children, ...info }: Props) {
  const { t } = useTranslation();
  return (
    <Screen exit="CloseRight" onExit={leave} divider={false}>
      {isShown && (
        <ABox flex={1} exiting={FadeOut}>
          <ScrollView contentContainerStyle={{ flexGrow: 1, padding: spacing.s16, gap: spacing.s36 }}>
            <HeaderScreenInfo {...info} />
            <Stagger initialEnteringDelay={duration.d700}>{children}</Stagger>
          </ScrollView>
          <Footer px="s16" pt="s12" gap="s8">
            <Stagger initialEnteringDelay={duration.d700}>
              {action}
              <Box align={action ? 'center' : undefined}>
                <Button variant={action ? 'ghost' : 'solid'} fullWidth={!action} onPress={leave}>
                  {t('general.cancel')}
                </Button>
              </Box>
            </Stagger>
          </Footer>
        </ABox>
      )}
    </Screen>
  );
}
