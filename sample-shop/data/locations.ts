/** A region with its towns. The ids are what dependent fields of a form ask with. */
export interface Place {
  id: string;
  name: string;
  towns: { id: string; name: string }[];
}

/** Two Romanian towns share a name, and Ilfov has none of its own. */
const REGIONS: Record<string, Record<string, string[]>> = {
  BG: {
    'София-град': ['София', 'Банкя', 'Нови Искър'],
    Пловдив: ['Пловдив', 'Асеновград', 'Карлово'],
    Варна: ['Варна', 'Девня'],
    Бургас: ['Бургас', 'Несебър', 'Поморие'],
  },
  CZ: {
    'Hlavní město Praha': ['Praha'],
    'Jihomoravský kraj': ['Brno', 'Znojmo', 'Mikulov'],
    'Liberecký kraj': ['Liberec', 'Jablonec nad Nisou', 'Turnov'],
    'Moravskoslezský kraj': ['Ostrava', 'Opava', 'Nový Jičín'],
    'Plzeňský kraj': ['Plzeň', 'Klatovy', 'Domažlice'],
  },
  RO: {
    București: ['Sector 1', 'Sector 2', 'Sector 3'],
    Brașov: ['Brașov', 'Făgăraș', 'Săcele'],
    Cluj: ['Cluj-Napoca', 'Turda', 'Valea Mare'],
    Ilfov: [],
    Timiș: ['Timișoara', 'Lugoj'],
    Vâlcea: ['Râmnicu Vâlcea', 'Valea Mare'],
  },
};

export const places: Record<string, Place[]> = Object.fromEntries(
  Object.entries(REGIONS).map(([country, regions]) => [
    country,
    Object.entries(regions).map(([name, towns], region) => ({
      id: `${country}-${region + 1}`,
      name,
      towns: towns.map((town, index) => ({ id: `${country}-${region + 1}-${index + 1}`, name: town })),
    })),
  ]),
);

const plain = (name: string) =>
  name
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .toLowerCase();

/** Finds more than it must: every town that shares a beginning with one of the words. */
export function findTowns(country: string, search: string) {
  const words = plain(search).split(/\s+/).filter(Boolean);
  return (places[country] ?? [])
    .flatMap(({ towns }) => towns)
    .filter(({ name }) => words.some((word) => plain(name).includes(word.slice(0, 4))));
}

/** Forms send the id of a place that was picked from a list, and the name of one that was typed. */
export const placeName = (country: string, idOrName: string) =>
  (places[country] ?? []).flatMap((region) => [region, ...region.towns]).find(({ id }) => id === idOrName)?.name ??
  idOrName;
