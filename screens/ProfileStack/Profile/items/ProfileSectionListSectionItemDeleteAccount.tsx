/*
 * Draws a row in the error colour that asks before it deletes. The press opens an alert, and
 * deleteAccount is called from the destructive button alone.
 */
import { useAlert, useDeleteAccount, useTranslation } from 'core-hooks';
import { ListItem, ListItemRoundness, Text } from 'core-ui';

/** The account goes for good, and only then the session ends. */
export function ProfileSectionListSectionItemDeleteAccount() {
  const { t } = useTranslation();
  const alert = useAlert();
  const { deleteAccount } = useDeleteAccount();

  // Cancel has no handler and is the preferred button, so the harmless answer is the one put
  // forward.
  const ask = () =>
    alert({
      title: t('screens.profile.deleteAccount'),
      message: t('screens.profile.deleteAccountInfo'),
      buttons: [
        { text: t('general.cancel'), style: 'default', isPreferred: true },
        { text: t('general.delete'), style: 'destructive', onPress: () => void deleteAccount() },
      ],
    });

  return (
    <ListItem roundness={ListItemRoundness.BOTTOM} onPress={ask}>
      <Text fontWeight="medium" color="status.error">
        {t('screens.profile.deleteAccount')}
      </Text>
    </ListItem>
  );
}
