/*
 * Lists the consents that each event asks for, and which of them start out ticked. Small builders
 * make the repeated ones, so that events share the wording but each keeps its own version id.
 * Lookups go by event and then by country shop.
 */
import type { ConsentEvent } from 'core-api';

import type { CountryShop } from './shops';
import { type Text, text } from './text';

export interface Consent {
  /** Null: shown, yet nobody can agree to it. */
  versionId: string | null;
  /**
   * The sentence is cut in three so that the link can stand in its middle. The suffix brings its
   * own leading space, but the gap before the link must come from whoever joins them: "Ich stimme
   * den" + "Geschäftsbedingungen" + " zu".
   */
  perex: Text;
  link: Text;
  suffix: Text;
  /** Below the country shop's address; null without a page behind the words. */
  page: string | null;
}

const agree = text('I agree to the', 'Souhlasím s', 'Ich stimme den', 'Súhlasím s');

const terms = (versionId: string): Consent => ({
  versionId,
  perex: agree,
  link: text('terms and conditions', 'obchodními podmínkami', 'Geschäftsbedingungen', 'obchodnými podmienkami'),
  suffix: text('', '', ' zu', ''),
  page: 'page/terms',
});

const news = (versionId: string): Consent => ({
  versionId,
  perex: text('Send me', 'Posílejte mi', 'Schickt mir', 'Posielajte mi'),
  link: text('news and offers', 'novinky a nabídky', 'Neuigkeiten und Angebote', 'novinky a ponuky'),
  suffix: text(' by e-mail', ' e-mailem', ' per E-Mail', ' e-mailom'),
  page: null,
});

/**
 * Every event needs a list here, or the code does not compile. The version ids are plain strings:
 * defaultConsents repeats 'order-news-2', so a new version must be entered there too.
 */
const CONSENTS: Record<`${ConsentEvent}`, Consent[]> = {
  REGISTRATION: [terms('registration-terms-4'), news('registration-news-2')],
  ANONYMOUS_ORDER: [
    news('order-news-2'),
    {
      versionId: 'order-survey-1',
      perex: text('Ask me', 'Zeptejte se mě', 'Fragt mich', 'Opýtajte sa ma'),
      link: text('how it fits', 'jak to sedí', 'wie es passt', 'ako to sedí'),
      suffix: text(' in two weeks', ' za dva týdny', ' in zwei Wochen', ' o dva týždne'),
      page: 'page/privacy',
    },
  ],
  RAFFLE_REGISTRATION: [
    terms('release-terms-3'),
    {
      versionId: null,
      perex: text('Winners are drawn', 'Výherce losujeme', 'Gewinner werden', 'Výhercov žrebujeme'),
      link: text('by these rules', 'podle těchto pravidel', 'nach diesen Regeln', 'podľa týchto pravidiel'),
      suffix: text('', '', ' gezogen', ''),
      page: 'page/release-rules',
    },
  ],
};

/** What is ticked before anybody touches it. */
export const defaultConsents = ({ code }: CountryShop): Record<string, string> =>
  code === 'de' ? { 'order-news-2': 'true' } : {};

/** Hungarian releases ask for none. */
export const consentsFor = (event: `${ConsentEvent}`, { code }: CountryShop) =>
  event === 'RAFFLE_REGISTRATION' && code === 'hu' ? [] : CONSENTS[event];
