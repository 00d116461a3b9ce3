/*
 * Asks for an e-mail address and requests the reset for it. PasswordForm draws the fields and
 * validates them before it calls send; on success the info screen opens with the address, on
 * failure the shopper stays on the form with what was typed.
 */
import { gqlClient, useResetPasswordMutation } from 'core-api';
import { useBusyAction, useStackLogin, useTranslation } from 'core-hooks';
import { type FormField, showFieldErrors } from 'core-ui';
import { Logger } from 'core-utils';
import { type FieldValues, useForm } from 'react-hook-form';

import { PasswordForm } from './PasswordForm';
import { showPasswordErrors } from './showPasswordErrors';

interface Props {
  fields: FormField[];
  defaultValues: Record<string, unknown>;
}

/** Has the shop send a link that sets a new password. */
export function ForgotPasswordForm({ fields, defaultValues }: Props) {
  const { t } = useTranslation();
  const form = useForm<FieldValues>({ defaultValues, shouldUnregister: true });
  const { mutateAsync: resetPassword } = useResetPasswordMutation(gqlClient);
  const { goForgotPasswordInfo } = useStackLogin();

  const [send, isBusy] = useBusyAction(async ({ email }: FieldValues) => {
    // The fields come from the server, but the request needs one named email. A schema without it
    // ends here, with a report and no request.
    if (!email) return Logger.sentry.captureMessage('ForgotPasswordForm - Email is empty');
    try {
      await resetPassword({ input: { email } });
      goForgotPasswordInfo({ email });
    } catch (error) {
      // The same error is told twice: as alerts, and at the fields it concerns.
      showPasswordErrors(error);
      showFieldErrors(form, error);
    }
  });

  return (
    <PasswordForm
      title={t('general.forgotPassword')}
      subtitle={t('screens.forgotPassword.enterEmail')}
      form={form}
      fields={fields}
      isBusy={isBusy}
      onSubmit={send}
    />
  );
}
