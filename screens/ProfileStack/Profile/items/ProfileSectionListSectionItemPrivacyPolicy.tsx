/*
 * Draws the privacy row, whose address comes from the first consent of the registration form.
 * While that address is missing, a press opens nothing and only reports the missing url.
 */
import { ConsentEvent, gqlClient, useConsentsQuery } from 'core-api';
import { useTranslation } from 'core-hooks';
import { Divider, ListItem } from 'core-ui';

import { useLinkPress } from '../useLinkPress';

export function ProfileSectionListSectionItemPrivacyPolicy() {
  const { t } = useTranslation();
  const followLink = useLinkPress();
  const { data } = useConsentsQuery(gqlClient, { event: ConsentEvent.Registration });
  const url = data?.formSchema?.consents?.[0]?.detailUrl;
  return (
    <>
      <ListItem title={t('general.privacyPolicy')} onPress={followLink({ url })} />
      <Divider />
    </>
  );
}
