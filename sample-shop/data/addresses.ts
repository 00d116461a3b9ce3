interface SampleAddress {
  street: string;
  streetNumber: string;
  city: string;
  postcode: string;
  region?: string;
  stateIsoCode?: string;
}

const at = (
  street: string,
  streetNumber: string,
  city: string,
  postcode: string,
  more: Pick<SampleAddress, 'region' | 'stateIsoCode'> = {},
): SampleAddress => ({ street, streetNumber, city, postcode, ...more });

/** Where sample customers live and work, in the country of each shop. */
const ADDRESSES: Record<string, [home: SampleAddress, work: SampleAddress]> = {
  at: [at('Lindengasse', '12', 'Wien', '1070'), at('Annenstraße', '7a', 'Graz', '8020')],
  'be-fr': [at('Rue des Tilleuls', '12', 'Bruxelles', '1000'), at('Rue Féronstrée', '7', 'Liège', '4000')],
  'be-nl': [at('Lindestraat', '12', 'Brussel', '1000'), at('Nationalestraat', '7', 'Antwerpen', '2000')],
  bg: [at('бул. Витоша', '12', 'София', '1000'), at('ул. Отец Паисий', '7', 'Пловдив', '4000')],
  cs: [at('Lipová', '12', 'Praha', '110 00'), at('Dlouhá', '7a', 'Brno', '602 00')],
  de: [at('Lindenstraße', '12', 'Berlin', '10969'), at('Lange Reihe', '7a', 'Hamburg', '20099')],
  el: [at('Σκουφά', '12', 'Αθήνα', '106 73'), at('Τσιμισκή', '7', 'Θεσσαλονίκη', '546 24')],
  en: [at('Camden Street', '12', 'Dublin', 'D02 XE80'), at('Oliver Plunkett Street', '7', 'Cork', 'T12 R6PK')],
  'en-uk': [at('Lime Grove', '12', 'London', 'W12 8EE'), at('Oldham Street', '7a', 'Manchester', 'M1 1JN')],
  'en-us': [
    at('Linden Street', '12', 'Oakland', '94607', { stateIsoCode: 'CA' }),
    at('Wythe Avenue', '701', 'Brooklyn', '11249', { stateIsoCode: 'NY' }),
  ],
  es: [at('Calle del Pez', '12', 'Madrid', '28004'), at('Carrer de Verdi', '7', 'Barcelona', '08012')],
  fr: [at('Rue des Tilleuls', '12', 'Paris', '75011'), at('Rue Mercière', '7', 'Lyon', '69002')],
  hr: [at('Ilica', '12', 'Zagreb', '10000'), at('Marmontova', '7', 'Split', '21000')],
  hu: [at('Hársfa utca', '12', 'Budapest', '1074'), at('Piac utca', '7', 'Debrecen', '4024')],
  it: [at('Via dei Tigli', '12', 'Roma', '00171'), at('Via Tortona', '7', 'Milano', '20144')],
  nl: [at('Lindengracht', '12', 'Amsterdam', '1015 KE'), at('Witte de Withstraat', '7', 'Rotterdam', '3012 BK')],
  pl: [at('Lipowa', '12', 'Warszawa', '00-316'), at('Długa', '7', 'Kraków', '31-147')],
  ro: [
    at('Strada Teilor', '12', 'Sector 1', '010501', { region: 'București' }),
    at('Strada Lungă', '7', 'Brașov', '500035', { region: 'Brașov' }),
  ],
  sk: [at('Lipová', '12', 'Bratislava', '811 02'), at('Hlavná', '7a', 'Košice', '040 01')],
  sl: [at('Lipova ulica', '12', 'Ljubljana', '1000'), at('Koroška cesta', '7', 'Maribor', '2000')],
};

export const sampleAddressesIn = (shopCode: string) => ADDRESSES[shopCode] ?? [];
