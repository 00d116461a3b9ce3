import { gqlClient, useSetNewPasswordMutation } from 'core-api';
import { useBusyAction, useStackProfile, useTranslation } from 'core-hooks';
import { AlertVariant, useAlertsStore, useUserStore } from 'core-stores';
import { type FormField, showFieldErrors } from 'core-ui';
import { Logger } from 'core-utils';
import { type FieldValues, useForm } from 'react-hook-form';

import { PasswordForm } from './PasswordForm';
import { showPasswordErrors } from './showPasswordErrors';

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
    const missing = Object.entries({ Password: value, Verify: verify, Token: token }).find(([, text]) => !text);
    if (missing) return Logger.sentry.captureMessage(`ForgotPasswordNewPasswordForm - ${missing[0]} is empty`);
    if (value !== verify) {
      const message = t('screens.forgotPassword.newPasswordNotSame');
      useAlertsStore.getState().setAlert({ message, variant: AlertVariant.ERROR });
      return form.setError('verify', { message }, { shouldFocus: true });
    }
    try {
      await setNewPassword({ password: value, token });
    } catch (error) {
      showPasswordErrors(error);
      return showFieldErrors(form, error);
    }
    const { introductionSeen, setIntroductionSeen } = useUserStore.getState();
    if (introductionSeen) goAccount();
    else setIntroductionSeen(true);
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
