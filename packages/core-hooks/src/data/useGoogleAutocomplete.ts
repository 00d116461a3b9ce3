import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { gqlClient, useCartQuery } from 'core-api';
import { Config } from 'core-config';
import { Google } from 'core-services';
import { useUserStore } from 'core-stores';
import { randomUUID } from 'expo-crypto';

type Predictions = Awaited<ReturnType<typeof Google.search>>;

/** Google counts the searches of one run of the app as one session. */
const sessiontoken = randomUUID();

/** Addresses that begin with the typed text, in the country that the cart is sent to. */
export function useGoogleAutocomplete(
  term: string,
  options?: Omit<UseQueryOptions<Predictions>, 'queryKey' | 'queryFn'>,
) {
  const { data: cart } = useCartQuery(gqlClient);
  const language = useUserStore.use.language();
  const country = cart?.cart?.selectedCountry?.isoCode;
  return useQuery({
    ...options,
    queryKey: ['google-autocomplete', { term, country, language }],
    queryFn: () =>
      Google.search({
        term,
        query: {
          key: Config.GOOGLE_AUTOCOMPLETE_API_KEY,
          language: String(language),
          types: 'address',
          sessiontoken,
          ...(country && { components: `country:${country}` }),
        },
      }),
    gcTime: 60_000,
    staleTime: 30_000,
  });
}
