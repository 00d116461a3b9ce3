import { gqlClient, useRaffleRegistrationQuery } from 'core-api';
import { useParams, useTranslation } from 'core-hooks';
import { type RegistrationEntry, useRegistrationStore } from 'core-stores';
import { Screen, ServerForm, TransitionEnd } from 'core-ui';
import { isString, safeParse } from 'core-utils';
import { useState } from 'react';

import { Form } from './Form';

/** What the shopper has confirmed before, over what the shop suggests. A token is always the form's own. */
function createDefaults(
  schema: Record<string, unknown>,
  { countryIsoCode, shippingAddress: saved }: RegistrationEntry,
) {
  const known = Object.entries(saved ?? {}).filter(
    ([name, value]) =>
      value !== undefined &&
      value !== null &&
      value !== '' &&
      (name in schema || name === 'dialCode' || name.endsWith('unitId')),
  );
  const values = { ...schema, ...Object.fromEntries(known), _csrf_token: schema._csrf_token };
  const country = [countryIsoCode, saved?.countryIsoCode].find(isString);
  return country ? { ...values, countryIsoCode: country } : values;
}

/** The last description that could be read. With another country's, a form can fail while it is open. */
function useReadable(text?: string | null) {
  const [readable, setReadable] = useState<string>();
  if (text && text !== readable && safeParse(text)) setReadable(text);
  return readable;
}

const NONE: RegistrationEntry = {};

/** Who takes part, and where the product would go. Each country has its own form. */
export function ReleaseShippingAddress() {
  const { t } = useTranslation();
  const { releaseId = '' } = useParams('ReleaseShippingAddress');
  const entry = useRegistrationStore(({ registrations }) => registrations.get(releaseId)) ?? NONE;
  // What is confirmed changes the entry while the screen leaves. It keeps what it has shown.
  const [savedBefore] = useState(entry.shippingAddress);
  const shown = { ...entry, shippingAddress: savedBefore };
  const savedCountry = isString(savedBefore?.countryIsoCode) ? savedBefore.countryIsoCode : null;
  const country = entry.countryIsoCode ?? savedCountry;
  const query = useRaffleRegistrationQuery(
    gqlClient,
    { countryIsoCode: country },
    // The form stays while another country's is loaded, and with it what was typed.
    { placeholderData: (last) => last },
  );

  const text = query.data?.formSchema?.raffleRegistration;
  const readable = useReadable(text);
  const source = { query, name: 'ReleaseShippingAddress' };
  const failure = text !== readable && !query.isPlaceholderData && (
    <ServerForm {...source} text={text} failure="section">
      {() => null}
    </ServerForm>
  );

  return (
    <Screen title={t('general.shippingAddress')}>
      <TransitionEnd>
        <ServerForm {...source} text={readable ?? text} failure="screen">
          {({ fields, defaultValues }) => (
            <Form
              fields={fields}
              releaseId={releaseId}
              defaultValues={createDefaults(defaultValues, shown)}
              isOutdated={query.isPlaceholderData}
              failure={failure}
            />
          )}
        </ServerForm>
      </TransitionEnd>
    </Screen>
  );
}
