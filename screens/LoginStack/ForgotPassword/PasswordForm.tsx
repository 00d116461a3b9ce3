/*
 * Lays out a title, the server's fields and a confirm button for the forms that ask for a reset
 * and that set a new password. The callers own the form state and the request; this part connects
 * them to the fields and the button.
 */
import { useAnimatedFooter, useTranslation } from 'core-hooks';
import { ABox, Box, Button, Footer, FormBuilder, type FormField, FormScrollView, SectionTitle } from 'core-ui';
import type { FieldValues, UseFormReturn } from 'react-hook-form';

interface Props {
  title: string;
  subtitle: string;
  form: UseFormReturn<FieldValues>;
  fields: FormField[];
  isNewPassword?: boolean;
  isBusy: boolean;
  onSubmit: (values: FieldValues) => void;
}

/** What both forms around a forgotten password look like. Their button rides on the keyboard. */
export function PasswordForm({ title, subtitle, form, fields, isNewPassword, isBusy, onSubmit }: Props) {
  const { t } = useTranslation();
  const footer = useAnimatedFooter();
  // Validates first and calls onSubmit with the values only when they pass. The fields and the
  // button share it, so both ways of submitting follow the same rules.
  const submit = form.handleSubmit(onSubmit);
  return (
    <Box flex={1}>
      <FormScrollView contentContainerStyle={{ paddingHorizontal: 16, paddingVertical: 24, gap: 24 }}>
        <SectionTitle title={title} subtitle={subtitle} />
        <FormBuilder form={form} fields={fields} isNewPassword={isNewPassword} onSubmit={submit} />
      </FormScrollView>
      <ABox style={footer}>
        <Footer px="s16" pt="s12">
          <Button onPress={submit} isLoading={isBusy}>
            {t('general.confirm')}
          </Button>
        </Footer>
      </ABox>
    </Box>
  );
}
