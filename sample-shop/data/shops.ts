/** How a price in euros becomes a price that this currency's shoppers are used to. */
interface Currency {
  code: string;
  perEuro: number;
  /** Prices are whole multiples of `step`, less `less`: 2 500 less 10 gives 2 490. */
  step: number;
  less: number;
}

const CURRENCIES = {
  CZK: { code: 'CZK', perEuro: 25, step: 100, less: 10 },
  EUR: { code: 'EUR', perEuro: 1, step: 1, less: 0.01 },
  GBP: { code: 'GBP', perEuro: 0.86, step: 1, less: 0.01 },
  HUF: { code: 'HUF', perEuro: 400, step: 1000, less: 10 },
  PLN: { code: 'PLN', perEuro: 4.3, step: 10, less: 0.01 },
  RON: { code: 'RON', perEuro: 5, step: 10, less: 0.01 },
  USD: { code: 'USD', perEuro: 1.15, step: 1, less: 0.01 },
} satisfies Record<string, Currency>;

export interface DeliveryCountry {
  isoCode: string;
  /** The customs office asks the shopper for a fee. */
  customFees?: boolean;
  /** The country has a shop of its own, which the cart moves to. */
  shop?: string;
}

export interface CountryShop {
  code: string;
  id: string;
  /** The shop's name in the list of shops, in its own language. */
  name: string;
  countryName: string;
  isoCode: string;
  language: string;
  currency: Currency;
  /** Value-added tax, 0.21 for 21 percent. */
  tax: number;
  dialCode: string;
  deliveryCountries: DeliveryCountry[];
}

const shop = (
  code: string,
  id: string,
  countryName: string,
  isoCode: string,
  language: string,
  currency: keyof typeof CURRENCIES,
  tax: number,
  dialCode: string,
  furtherCountries: DeliveryCountry[] = [],
): CountryShop => ({
  code,
  id,
  name: countryName,
  countryName,
  isoCode,
  language,
  currency: CURRENCIES[currency],
  tax,
  dialCode,
  deliveryCountries: [{ isoCode }, ...furtherCountries],
});

export const shops: CountryShop[] = [
  shop('cs', '1', 'Česko', 'CZ', 'cs', 'CZK', 0.21, '+420', [{ isoCode: 'SK', shop: 'sk' }]),
  shop('de', '2', 'Deutschland', 'DE', 'de', 'EUR', 0.19, '+49', [
    { isoCode: 'LU' },
    { isoCode: 'CH', customFees: true },
    { isoCode: 'AT', shop: 'at' },
  ]),
  shop('sk', '3', 'Slovensko', 'SK', 'sk', 'EUR', 0.23, '+421', [{ isoCode: 'CZ', shop: 'cs' }]),
  shop('en-uk', '9', 'United Kingdom', 'GB', 'en', 'GBP', 0.2, '+44', [
    { isoCode: 'IE', customFees: true },
    { isoCode: 'IM' },
  ]),
  shop('pl', '4', 'Polska', 'PL', 'pl', 'PLN', 0.23, '+48'),
  shop('es', '5', 'España', 'ES', 'es', 'EUR', 0.21, '+34'),
  shop('en', '6', 'International', 'IE', 'en', 'EUR', 0.21, '+353', [
    { isoCode: 'DK' },
    { isoCode: 'SE' },
    { isoCode: 'NO', customFees: true },
  ]),
  shop('fr', '7', 'France', 'FR', 'fr', 'EUR', 0.2, '+33'),
  shop('it', '8', 'Italia', 'IT', 'it', 'EUR', 0.22, '+39'),
  shop('hu', '10', 'Magyarország', 'HU', 'hu', 'HUF', 0.27, '+36'),
  shop('en-us', '12', 'United States', 'US', 'en', 'USD', 0, '+1', [{ isoCode: 'CA', customFees: true }]),
  shop('ro', '13', 'România', 'RO', 'ro', 'RON', 0.21, '+40'),
  shop('bg', '14', 'България', 'BG', 'bg', 'EUR', 0.2, '+359'),
  shop('at', '17', 'Österreich', 'AT', 'de', 'EUR', 0.2, '+43'),
  shop('hr', '18', 'Hrvatska', 'HR', 'hr', 'EUR', 0.25, '+385'),
  shop('sl', '20', 'Slovenija', 'SI', 'sl', 'EUR', 0.22, '+386'),
  shop('nl', '22', 'Nederland', 'NL', 'nl', 'EUR', 0.21, '+31'),
  shop('el', '25', 'Ελλάδα', 'GR', 'el', 'EUR', 0.24, '+30'),
  shop('be-nl', '31', 'België', 'BE', 'nl', 'EUR', 0.21, '+32'),
  shop('be-fr', '34', 'Belgique', 'BE', 'fr', 'EUR', 0.21, '+32'),
];

/** The shop's own country first, then those without a shop of their own. */
export const servedCountries = ({ deliveryCountries }: CountryShop) =>
  deliveryCountries.filter((country) => !country.shop).map(({ isoCode }) => isoCode);

const byCode = new Map(shops.map((entry) => [entry.code, entry]));

/** Undefined for a code that no country shop has. */
export const findShop = (code: string) => byCode.get(code);

const roundCent = (amount: number) => Math.round(amount * 100) / 100;

/** An amount in euros as a shelf price, rounded the way the country's shops do. */
export function shelfPrice(euros: number, { currency }: CountryShop) {
  const { perEuro, step, less } = currency;
  return roundCent(Math.max(step, Math.round((euros * perEuro) / step) * step) - less);
}

/** A part of a price, in the currency's smallest usual unit: crowns and forints have no cents. */
export function roundAmount(amount: number, { currency }: CountryShop) {
  return currency.step >= 100 ? Math.round(amount) : roundCent(amount);
}
