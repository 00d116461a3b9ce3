/*
 * Draws the sign-out row, which asks first and calls logoutUser from the destructive button alone.
 * The divider is part of it, as another row follows.
 */
import { useAlert, useLogoutUser, useTranslation } from 'core-hooks';
import { Divider, ListItem, testID } from 'core-ui';
import { Logger } from 'core-utils';

export function ProfileSectionListSectionItemLogout() {
  const { t } = useTranslation();
  const alert = useAlert();
  const { logoutUser } = useLogoutUser();

  const ask = () =>
    alert({
      title: t('screens.profile.logout.confirmTitle'),
      message: t('screens.profile.logout.confirmMessage'),
      buttons: [
        { text: t('general.cancel'), style: 'default', isPreferred: true },
        {
          text: t('general.signOut'),
          style: 'destructive',
          // Nobody waits for this promise, so a failure is caught and reported here instead of
          // becoming an unhandled rejection.
          onPress: () => void logoutUser().catch(Logger.sentry.captureException),
        },
      ],
    });

  return (
    <>
      <ListItem title={t('general.signOut')} onPress={ask} testID={testID.auth.logout} />
      <Divider />
    </>
  );
}
