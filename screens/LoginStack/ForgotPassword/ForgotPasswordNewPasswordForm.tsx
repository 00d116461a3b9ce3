/*
 * Sets a new password with the token from the link. Save checks that nothing is missing and that
 * both entries agree, sends the password, and then picks the way on: the account for those who
 * have seen the introduction, a suggested shop and the end of the introduction for the others.
 */
import { gqlClient, showErrorText, useSetNewPasswordMutation } from 'core-api';
import { useBusyAction, useStackProfile, useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { useUserStore } from 'core-stores';
import { adoptSuggestedShop, type FormField, showFieldErrors } from 'core-ui';
import { atMost, Logger } from 'core-utils';
import { type FieldValues, useForm } from 'react-hook-form';

import { PasswordForm } from './PasswordForm';
import { showPasswordErrors } from './showPasswordErrors';

/** How long the shopper waits for the shops of their country. */
const PATIENCE = 3000;

interface Props {
  fields: FormField[];
  defaultValues: Record<string, unknown>;
  /** From the link: whose password it is. */
  token: string;
}

export function ForgotPasswordNewPasswordForm({ fields, defaultValues, token }: Props) {
  const { t } = useTranslation();
  const form = useForm<FieldValues>({ defaultValues, shouldUnregister: true });
  const { mutateAsync: setNewPassword } = useSetNewPasswordMutation(gqlClient);
  const { goAccount } = useStackProfile();

  const [save, isBusy] = useBusyAction(async ({ value, verify }: FieldValues) => {
    // Finds the first empty value in the order of the entries: a password with an empty repetition
    // and no token reports 'Verify is empty'. The name alone is logged, not the value.
    const missing = Object.entries({ Password: value, Verify: verify, Token: token }).find(([, text]) => !text);
    if (missing) return Logger.sentry.captureMessage(`ForgotPasswordNewPasswordForm - ${missing[0]} is empty`);
    // Compared here, before any request. The alert tells of the mismatch, and the error marks the
    // second field and moves the focus there.
    if (value !== verify) {
      showErrorText('screens.forgotPassword.newPasswordNotSame');
      return form.setError(
        'verify',
        { message: t('screens.forgotPassword.newPasswordNotSame') },
        { shouldFocus: true },
      );
    }
    try {
      await setNewPassword({ password: value, token });
    } catch (error) {
      showPasswordErrors(error);
      showFieldErrors(form, error);
      // Ends the action, so that the steps below run only once the password has been saved.
      return;
    }
    const { introductionSeen, setIntroductionSeen } = useUserStore.getState();
    if (introductionSeen) return goAccount();
    // On a new phone the link leads past the first run, where a shop is chosen.
    await atMost(PATIENCE, adoptSuggestedShop(Routes.FORGOT_PASSWORD_NEW_PASSWORD));
    // Set after the wait, so the introduction doesn't count as seen while the shop is still being
    // looked for.
    setIntroductionSeen(true);
  });

  return (
    <PasswordForm
      title={t('screens.forgotPassword.changePasswordTitle')}
      subtitle={t('screens.forgotPassword.changePasswordSubtitle')}
      form={form}
      fields={fields}
      isNewPassword
      isBusy={isBusy}
      onSubmit={save}
    />
  );
}
