/*
 * Draws the sign-in fields that the server describes, with the submit button and the link to a
 * forgotten password. The button and the fields share one submit, which validates through
 * react-hook-form and then hands the values to useLogin.
 */
import type { LoginInput } from 'core-api';
import { useStackLogin, useTranslation } from 'core-hooks';
import type { AuthRedirect } from 'core-navigation';
import { Box, Button, FormBuilder, type FormField, PressableOpacity, Text, testID } from 'core-ui';
import { useForm } from 'react-hook-form';

import { useLogin } from './useLogin';

interface Props {
  fields: FormField[];
  defaultValues: Record<string, unknown>;
  redirect?: AuthRedirect;
}

export function Form({ fields, defaultValues, redirect }: Props) {
  const { t } = useTranslation();
  const { goForgotPassword } = useStackLogin();
  // The default values count from the first render on, so the schema must be there before this
  // mounts. With shouldUnregister the value of a field that unmounts leaves the submitted input.
  const form = useForm({ defaultValues, shouldUnregister: true });
  // Busy shows the spinner and blocks the link to the forgotten password; resting disables the
  // button alone.
  const [login, isBusy, isResting] = useLogin(redirect);
  // The server describes the fields of its own input.
  const submit = form.handleSubmit((values) => login(values as LoginInput));

  return (
    <Box wide px="s16">
      <FormBuilder form={form} fields={fields} onSubmit={submit} />
      <Box pt="s24">
        <Button onPress={submit} isLoading={isBusy} isDisabled={isResting} testID={testID.auth.signIn.submit}>
          {t('general.signIn')}
        </Button>
      </Box>
      <PressableOpacity
        onPress={goForgotPassword}
        disabled={isBusy}
        accessibilityRole="link"
        alignSelf="center"
        p="s12"
      >
        <Text fontSize="2xs" color="textSecondary" textDecoration="underline" m={0}>
          {t('general.forgotPassword')}
        </Text>
      </PressableOpacity>
    </Box>
  );
}
