import { gqlClient, showErrorText, useValidateQuery } from 'core-api';
import { useAnimatedFooter, useBusyAction, useStackReleases, useTranslation } from 'core-hooks';
import { useRegistrationStore } from 'core-stores';
import { spacing } from 'core-theme';
import {
  ABox,
  Box,
  Button,
  Field,
  Footer,
  FormBuilder,
  type FormField,
  FormScrollView,
  FormSection,
  showFieldErrors,
} from 'core-ui';
import { useForm } from 'react-hook-form';
import { mapFormValuesToRegistrationInput } from 'screens/ReleaseRegistration/mapFormValuesToRegistrationInput';
import { showRegistrationError } from 'screens/ReleaseRegistration/showRegistrationError';

interface Props {
  fields: FormField[];
  releaseId: string;
  defaultValues: Record<string, unknown>;
}

/** The shop says "delivery.postCode" where the form has "postcode". */
const toFieldName = (name: string) => (name.split('.').at(-1) ?? name).replace('postCode', 'postcode');

function createInput(releaseId: string, values: Record<string, unknown>) {
  const entry = useRegistrationStore.getState().registrations.get(releaseId);
  if (!entry) throw new Error('Registration not found');
  if (!entry.size?.id) throw new Error('Size not selected');
  return mapFormValuesToRegistrationInput({
    raffleId: releaseId,
    registrationId: entry.registrationId,
    sizeId: entry.size.id,
    values,
  });
}

export function Form({ fields, releaseId, defaultValues }: Props) {
  const { t } = useTranslation();
  const lift = useAnimatedFooter();
  const { goRegistration } = useStackReleases();
  const form = useForm({ defaultValues, shouldUnregister: true });

  const [confirm, isConfirming] = useBusyAction(async () => {
    // The form itself forgets what has no field, such as the dial code.
    const { _csrf_token: _, ...values }: Record<string, unknown> = { ...defaultValues, ...form.getValues() };
    try {
      const input = createInput(releaseId, values);
      const answer = await useValidateQuery.fetcher(gqlClient, { input })();
      if (!answer.releases?.validate?.success) return showErrorText('general.errors.unknown');
    } catch (error) {
      return showRegistrationError(error, showFieldErrors(form, error, toFieldName));
    }
    goRegistration(releaseId);
    useRegistrationStore.getState().setShippingAddress(releaseId, values);
  });

  const draw = (isContact: boolean) =>
    fields
      .filter(({ order }) => (order === 0) === isContact)
      .map((field) => <Field key={field.name} {...field} releaseId={releaseId} />);

  return (
    <>
      <FormBuilder form={form} fields={fields}>
        <FormScrollView contentContainerStyle={{ paddingBottom: spacing.s144 }}>
          <FormSection title={t('screens.releaseShippingAddress.contactInformation')}>{draw(true)}</FormSection>
          <FormSection title={t('screens.releaseShippingAddress.shippingAddress')}>{draw(false)}</FormSection>
        </FormScrollView>
      </FormBuilder>
      <ABox style={lift}>
        <Footer>
          <Box px="s16" pt="s12">
            <Button onPress={form.handleSubmit(confirm)} isLoading={isConfirming}>
              {t('general.confirm')}
            </Button>
          </Box>
        </Footer>
      </ABox>
    </>
  );
}
