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
import { useEffect, useRef } from 'react';
import { type UseFormReturn, useForm } from 'react-hook-form';
import { mapFormValuesToRegistrationInput } from 'screens/ReleaseRegistration/mapFormValuesToRegistrationInput';
import { showRegistrationError } from 'screens/ReleaseRegistration/showRegistrationError';

interface Props {
  fields: FormField[];
  releaseId: string;
  defaultValues: Record<string, unknown>;
  /** Another country was picked, whose form is on its way. */
  isOutdated: boolean;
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

/** Another country's form begins with values of its own, such as the dial code. What was typed stays. */
function useCountryDefaults(form: UseFormReturn, { fields, defaultValues, isOutdated }: Omit<Props, 'releaseId'>) {
  const { dirtyFields } = form.formState;
  const { countryIsoCode: country } = defaultValues;
  const lastCountry = useRef(country);

  useEffect(() => {
    if (isOutdated || country === lastCountry.current) return;
    lastCountry.current = country;
    for (const name of [...fields.map((field) => field.name), 'dialCode']) {
      if (!dirtyFields[name]) form.setValue(name, defaultValues[name]);
    }
  }, [isOutdated, country, fields, defaultValues, dirtyFields, form]);
}

export function Form({ fields, releaseId, defaultValues, isOutdated }: Props) {
  const { t } = useTranslation();
  const lift = useAnimatedFooter();
  const { goRegistration } = useStackReleases();
  const form = useForm({ defaultValues, shouldUnregister: true });
  useCountryDefaults(form, { fields, defaultValues, isOutdated });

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
            <Button onPress={form.handleSubmit(confirm)} isLoading={isConfirming || isOutdated}>
              {t('general.confirm')}
            </Button>
          </Box>
        </Footer>
      </ABox>
    </>
  );
}
