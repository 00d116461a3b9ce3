/*
 * Turns the typed fields and the ticked consents into one request for a new account. The fields
 * live in react-hook-form and the consents in a state map by version id, and they meet only on
 * submit. A successful request is followed by the analytics report and then by `onSuccess`. An
 * error in any of these steps reaches the same catch, which shows it both as an account error and
 * at the fields.
 */
import { customerToUserProperties, loginMethodMapper } from 'core-analytics';
import {
  ConsentEvent,
  type CreateCustomerInput,
  type CreateUserMutation,
  type ExternalLoginInput,
  gqlClient,
  useCreateUserMutation,
} from 'core-api';
import { showAccountError, useSignInAction, useTranslation } from 'core-hooks';
import { Brevo, Firebase } from 'core-services';
import { type ReactNode, useState } from 'react';
import { type FieldValues, useForm } from 'react-hook-form';

import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Footer } from '../../atoms/Footer';
import { testID } from '../../testID';
import { FormBuilder, type FormField, FormScrollView, showFieldErrors } from '../Forms';
import { Terms } from '../Terms';

interface Props {
  fields: FormField[];
  defaultValues: Record<string, unknown>;
  /** The button stays busy until it has ended. */
  onSuccess?: () => Promise<void>;
  /** The social account that the new one belongs to, in place of a password. */
  externalLogin?: ExternalLoginInput;
  /** Stands above the fields. */
  children?: ReactNode;
  /** Where in the app the registration was opened. */
  location?: string;
}

type Account = NonNullable<CreateUserMutation['CustomerOps']>['create'];

function reportRegistration(account: Account, externalLogin?: ExternalLoginInput) {
  // The user properties are built from both records, so an answer that lacks either one reports
  // nothing, and Brevo gets no user id.
  if (!account?.viewer || !account.viewerEcommerce) return;
  Firebase.Analytics.logEvent('registration', {
    registration_method: externalLogin ? loginMethodMapper[externalLogin.type] : 'credentials',
    registration_type: 'explicit',
    ...customerToUserProperties(account.viewer, account.viewerEcommerce),
  });
  // Not awaited, so the registration doesn't wait for Brevo.
  void Brevo.setUserId(account.viewer.email ?? undefined);
}

/** Makes an account of the fields that the server asks for and the consents that the shopper gives. */
export function RegistrationForm({ fields, defaultValues, onSuccess, externalLogin, children, location }: Props) {
  const { t } = useTranslation();
  // With `shouldUnregister`, a field that is no longer rendered drops out of the values, and so
  // does a default value without a field. The request carries only what the form shows.
  const form = useForm({ defaultValues, shouldUnregister: true });
  const [terms, setTerms] = useState<Record<string, boolean>>({});
  const { mutateAsync: createUser } = useCreateUserMutation(gqlClient);

  const [register, isBusy, isResting] = useSignInAction(async (values: FieldValues) => {
    // Only ticked consents are sent: `{ a: true, b: false }` becomes `[{ name: 'a', value: true
    // }]`. One that was ticked and then cleared is left out, just like one never touched.
    const consents = Object.entries(terms).flatMap(([name, value]) => (value ? { name, value } : []));
    // The server describes the fields of its own input.
    const account = values as Pick<CreateCustomerInput, 'email'>;
    try {
      const answer = await createUser({
        input: { ...account, consents, externalLogin: externalLogin ?? null, location },
      });
      // Comes before `onSuccess`, so the registration is logged even if that step rejects.
      reportRegistration(answer.CustomerOps?.create, externalLogin);
      // The account exists by now, and a rejection here doesn't undo it.
      await onSuccess?.();
    } catch (error) {
      showAccountError(error);
      showFieldErrors(form, error);
    }
  });

  return (
    <Box flex={1}>
      <FormScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 24, gap: 24 }}>
        {children}
        <FormBuilder form={form} fields={fields} isNewPassword />
        <Terms
          event={ConsentEvent.Registration}
          terms={terms}
          onPressCheck={(versionId, isChecked) => setTerms((last) => ({ ...last, [versionId]: isChecked }))}
        />
      </FormScrollView>
      <Footer px="s16" pt="s12">
        <Button
          onPress={form.handleSubmit(register)}
          isLoading={isBusy}
          isDisabled={isResting}
          testID={testID.auth.registration.submit}
        >
          {t('general.confirm')}
        </Button>
      </Footer>
    </Box>
  );
}
