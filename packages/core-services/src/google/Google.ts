import { Config } from 'core-config';
import { Logger } from 'core-utils';

import { signInSdk } from '../signIn/signInSdk';
import { placesSdk } from './placesSdk';
import type { PlaceQuery } from './placesSdk.types';

/** The codes of two shops' languages are no languages: their customers would read English names, "Vienna" for "Wien". */
const LANGUAGES: Record<string, string> = { at: 'de', se: 'sv' };

/** Google has no "en-uk" either. */
const inRealLanguage = ({ language = 'en', ...query }: PlaceQuery): PlaceQuery => ({
  ...query,
  language: LANGUAGES[language] ?? language.replace(/-.*/, ''),
});

export const Google = {
  init: () => {
    try {
      signInSdk.setUpGoogle({ android: Config.CLIENT_ID_GOOGLE_ANDROID, apple: Config.CLIENT_ID_GOOGLE_APPLE });
    } catch (error) {
      Logger.sentry.captureException(error);
    }
  },
  /** Addresses that begin with the typed text. A failure reaches the caller. */
  search: ({ query, term }: { query: PlaceQuery; term: string }) =>
    placesSdk.autocomplete({ input: term, ...inRealLanguage(query) }),
  searchDetails: ({ query, placeid }: { query: PlaceQuery; placeid: string }) =>
    placesSdk.details({ placeid, ...inRealLanguage(query) }),
};
