import { gqlClient, useCountriesQuery } from 'core-api';

/** Where limited releases are sent to, and by whom. */
export const useReleaseCountries = () =>
  useCountriesQuery(gqlClient, {}, { select: ({ releases }) => releases?.countries ?? [] });
