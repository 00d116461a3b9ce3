import { releaseToEventParams } from 'core-analytics';
import { prefetch, useRaffleRegistrationQuery } from 'core-api';
import { useEffectOnce, useParams, useRelease, useSafeGoBack, useTranslation } from 'core-hooks';
import { Firebase } from 'core-services';
import { useRegistrationStore } from 'core-stores';
import { Box, Loaded, Missing, mapRafflesDataToRaffle, ProductPanel, Screen } from 'core-ui';
import { ScrollView } from 'react-native';

import { findCarrier } from './findCarrier';
import { ProductFooter } from './sections/ProductFooter';
import { Terms } from './sections/Terms';
import { UserInfo } from './sections/UserInfo';
import { useReleaseCountries } from './useReleaseCountries';

/** The form that the next step asks for first. */
const prefetchRegistrationForm = () => prefetch(useRaffleRegistrationQuery, { countryIsoCode: null });

/** All that was chosen for a release, what has to be agreed to, and the way to the end. */
export function ReleaseRegistration() {
  const { t } = useTranslation();
  const { releaseId = '' } = useParams('ReleaseRegistration');
  const goBack = useSafeGoBack();
  const query = useRelease(releaseId);
  const release = query.data;
  const entry = useRegistrationStore(({ registrations }) => registrations.get(releaseId));
  const countries = useReleaseCountries();
  useEffectOnce(() => void prefetchRegistrationForm());

  const leave = () => {
    void goBack();
    useRegistrationStore.getState().resetTerms(releaseId);
  };
  const logRegistration = () =>
    Firebase.Analytics.logEvent('releases_registration', {
      ...releaseToEventParams({ ...(release && mapRafflesDataToRaffle(release)), id: releaseId }),
      releases_size: entry?.size?.value ?? null,
      releases_variant_id: entry?.size?.id ?? null,
    });

  if (release === null || (query.error && !release)) {
    return (
      <Screen title={t('screens.releaseRegistration.title')} onExit={leave}>
        <Loaded query={query}>{() => <Missing />}</Loaded>
      </Screen>
    );
  }
  return (
    <Screen title={t('screens.releaseRegistration.title')} onExit={leave}>
      <ScrollView
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}
      >
        {release ? (
          <ProductPanel
            title={release.title}
            subtitle={release.subtitle}
            imageUrl={release.images?.[0]?.medium}
            amount={release.price?.amount}
            currency={release.price?.currency}
          />
        ) : (
          <ProductPanel.Skeleton />
        )}
        {entry?.size && (
          <UserInfo
            releaseId={releaseId}
            size={entry.size}
            sizes={release && (release.sizeSet?.sizes ?? [])}
            shippingAddress={entry.shippingAddress}
          />
        )}
        <Box flex={1} justify="flex-end">
          <Terms releaseId={releaseId} />
        </Box>
      </ScrollView>
      <ProductFooter
        releaseId={releaseId}
        isLoading={!release}
        status={release?.status}
        amount={release?.price?.amount}
        currency={release?.price?.currency}
        hasSize={Boolean(entry?.size)}
        countries={countries}
        shipping={findCarrier(countries.data, entry?.shippingAddress?.countryIsoCode)}
        onSuccess={logRegistration}
      />
    </Screen>
  );
}
