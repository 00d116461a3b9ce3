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
  useServerForm,
} from 'core-ui';
import type { ReactNode } from 'react';
import { mapFormValuesToRegistrationInput } from 'screens/ReleaseRegistration/mapFormValuesToRegistrationInput';
import { UnservedCountry } from 'screens/ReleaseRegistration/sections/UnservedCountry';
import { showRegistrationError } from 'screens/ReleaseRegistration/showRegistrationError';

interface Props {
  fields: FormField[];
  releaseId: string;
  defaultValues: Record<string, unknown>;
  /** Another country was picked, whose form is on its way. */
  isOutdated: boolean;
  /** Stands in the place of the chosen country's fields when these can't be had. */
  failure: ReactNode;
}

const COUNTRY = 'countryIsoCode';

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

export function Form({ fields, releaseId, defaultValues, isOutdated, failure }: Props) {
  const { t } = useTranslation();
  const lift = useAnimatedFooter();
  const { goRegistration } = useStackReleases();
  const { form } = useServerForm({ fields, defaultValues });

  const [confirm, isConfirming] = useBusyAction(async () => {
    const { _csrf_token: _, ...values } = form.getValues();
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

  // Out of sight, fields keep what was typed. The choice of another country stays.
  const hiding = failure ? ({ display: 'none' } as const) : undefined;
  const drawField = (field: FormField) => (
    <Box key={field.name} style={hiding}>
      <Field {...field} releaseId={releaseId} />
    </Box>
  );
  const drawCountry = (field: FormField) => (
    <Box key={field.name} gap="s8">
      <Field {...field} releaseId={releaseId} />
      <UnservedCountry isoCode={defaultValues[COUNTRY]} />
    </Box>
  );
  const draw = (isContact: boolean) =>
    fields
      .filter(({ order }) => (order === 0) === isContact)
      .map((field) => (field.name === COUNTRY ? drawCountry(field) : drawField(field)));

  return (
    <>
      <FormBuilder form={form} fields={fields}>
        <FormScrollView contentContainerStyle={{ paddingBottom: spacing.s144 }}>
          <Box style={hiding}>
            <FormSection title={t('screens.releaseShippingAddress.contactInformation')}>{draw(true)}</FormSection>
          </Box>
          <FormSection title={t('screens.releaseShippingAddress.shippingAddress')}>{draw(false)}</FormSection>
          {failure}
        </FormScrollView>
      </FormBuilder>
      <ABox style={lift}>
        <Footer>
          <Box px="s16" pt="s12">
            <Button
              onPress={form.handleSubmit(confirm)}
              isLoading={isConfirming || isOutdated}
              isDisabled={Boolean(failure)}
            >
              {t('general.confirm')}
            </Button>
          </Box>
        </Footer>
      </ABox>
    </>
  );
}
