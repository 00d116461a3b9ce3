import { customerToUserProperties } from 'core-analytics';
import { gqlClient, showErrorText, useUpdateUserMutation } from 'core-api';
import {
  useAppNavigation,
  useAuthRedirect,
  useBackHandler,
  useBusyAction,
  useParams,
  useSafeGoBack,
  useTranslation,
} from 'core-hooks';
import { Firebase } from 'core-services';
import {
  Box,
  Button,
  DateTimePicker,
  Footer,
  InfoPanel,
  PressableOpacity,
  Screen,
  ScrollView,
  Text,
  testID,
} from 'core-ui';
import { dayjs } from 'core-utils';
import { useState } from 'react';

/** Closes the sign-in, and nothing else, before it leads on to what the shopper had begun. */
function useLeave() {
  const { redirect } = useParams('ProfileCreated');
  const navigation = useAppNavigation();
  const goBack = useSafeGoBack();
  const followRedirect = useAuthRedirect();
  const [leave] = useBusyAction(async () => {
    if (!navigation.isFocused()) return;
    await goBack();
    if (redirect) await followRedirect(redirect);
  });
  return leave;
}

/** Saves a birthday. Fails when the shop doesn't answer with the customer who has it now. */
function useSaveBirthday() {
  const { mutateAsync: updateUser } = useUpdateUserMutation(gqlClient);
  return async (date: Date) => {
    // The day that was picked. A point in time would be the day before in the shop's time zone.
    const birthdate = dayjs(date).format('YYYY-MM-DD');
    const account = (await updateUser({ input: { birthdate } })).CustomerOps?.update;
    if (!account?.viewer || !account.viewerEcommerce) throw new Error('The birthday was not saved');
    Firebase.Analytics.setUserProperties(customerToUserProperties(account.viewer, account.viewerEcommerce));
  };
}

/** Congratulates on the new account and asks for the day on which its owner gets a gift. */
export function ProfileCreated() {
  const { t } = useTranslation();
  const [date, setDate] = useState<Date>();
  const leave = useLeave();
  const saveBirthday = useSaveBirthday();

  const [confirm, isBusy] = useBusyAction(async () => {
    try {
      if (!date) throw new Error('No birthday');
      await saveBirthday(date);
    } catch {
      showErrorText('general.errors.error');
      return;
    }
    await leave();
  });
  useBackHandler(() => {
    void leave();
    return true;
  });

  return (
    <Screen exit="Close" onExit={leave}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 16, gap: 40 }}>
        <InfoPanel title={t('screens.profileCreated.title')} />
        <Box gap="s12">
          {/* Too long for a label inside of the field. */}
          <Text textAlign="center" color="textBody" m={0}>
            {t('screens.profileCreated.gift')}
          </Text>
          <DateTimePicker date={date} placeholder={t('dateTime.date')} onChange={(_, picked) => setDate(picked)} />
        </Box>
      </ScrollView>
      <Footer size="large" px="s16" pt="s12">
        <Button onPress={confirm} isLoading={isBusy}>
          {t('general.confirm')}
        </Button>
        <PressableOpacity
          onPress={leave}
          accessibilityRole="button"
          testID={testID.auth.registration.maybeLater}
          alignSelf="center"
          p="s16"
        >
          <Text color="textBody" textTransform="uppercase" m={0} testID={testID.auth.registration.maybeLater}>
            {t('general.maybeLater')}
          </Text>
        </PressableOpacity>
      </Footer>
    </Screen>
  );
}
