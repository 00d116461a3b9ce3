/*
 * Finishes a registration that began with a social service. ProfileVerified checks that the route
 * carries the service's word, and only then mounts SocialProfile, which loads the registration
 * form, fills it with what the service told and submits it with the external login instead of a
 * password. Success goes on to useNewAccount.
 */
import { gqlClient, useUserRegistrationQuery } from 'core-api';
import { useInvalidateUserQueries, useParams, useSafeGoBack, useTranslation } from 'core-hooks';
import { Box, RegistrationForm, Screen, ServerForm, Text } from 'core-ui';
import { useEffect } from 'react';

import { useNewAccount } from '../useNewAccount';
import { readSocialProfile } from './readSocialProfile';

function Heading() {
  const { t } = useTranslation();
  return (
    <Box wide gap="s8" py="s16">
      <Text fontSize="xl" fontWeight="heavy" textAlign="center" textTransform="uppercase" m={0}>
        {t('screens.profileVerified.title')}
      </Text>
      <Text fontSize="2xs" textAlign="center" m={0}>
        {t('screens.profileVerified.info')}
      </Text>
    </Box>
  );
}

/**
 * A component of its own, so that the form's query doesn't run for a visit that is about to be
 * sent back.
 */
function SocialProfile() {
  const params = useParams('ProfileVerified');
  const { externalLogin, defaultValues, forceDisable } = readSocialProfile(params);
  const query = useUserRegistrationQuery(gqlClient);
  const goBack = useSafeGoBack();
  const invalidateUserQueries = useInvalidateUserQueries();
  const welcome = useNewAccount(params.redirect);

  // Neither call is awaited: the screen closes without waiting for the user's queries to refresh.
  const close = () => {
    void invalidateUserQueries();
    void goBack();
  };

  // The password field is filtered out because externalLogin takes its place. The default values
  // come from the service, not from the server's schema, and forceDisable locks the ones that may
  // not be changed.
  return (
    <Screen exit="Close" onExit={close}>
      <ServerForm
        query={query}
        text={query.data?.formSchema?.registration}
        options={{ forceDisable }}
        name="ProfileVerified"
      >
        {({ fields }) => (
          <RegistrationForm
            fields={fields.filter(({ name }) => name !== 'password')}
            defaultValues={defaultValues}
            externalLogin={externalLogin}
            onSuccess={welcome}
          >
            <Heading />
          </RegistrationForm>
        )}
      </ServerForm>
    </Screen>
  );
}

/** Completes the account of somebody whom a social service has vouched for and the shop doesn't know yet. */
export function ProfileVerified() {
  const { type, accessToken } = useParams('ProfileVerified');
  const goBack = useSafeGoBack();
  // Both are needed: a type without an access token counts as not vouched for.
  const isVouchedFor = Boolean(type && accessToken);
  // A link brings no service's word, and the shop takes no account that has neither that nor a password.
  useEffect(() => {
    // Navigation is a side effect and can't happen while rendering, so the component renders null
    // until this has led back.
    if (!isVouchedFor) void goBack();
  }, [isVouchedFor, goBack]);
  return isVouchedFor ? <SocialProfile /> : null;
}
