/*
 * Makes up pickup points around a shop's store instead of storing them. The shop, the network and
 * the cell of a grid seed the random numbers, so the same cell gives the same points each time.
 * The search by place and the lookup by id both go through `pointsIn`, which is why an id from a
 * search leads back to the same point.
 */
import type { PickupPointDataFragment } from 'core-api';

import { randomFrom } from './random';
import type { CountryShop } from './shops';
import { openingHours, townOf } from './stores';

interface Network {
  code: string;
  name: string;
  /** The marker's picture in the app. */
  iconName: string;
  isLocker: boolean;
}

export const networks: Network[] = [
  { code: 'DPD', name: 'DPD', iconName: 'dpd', isLocker: false },
  { code: 'GLS', name: 'GLS', iconName: 'gls', isLocker: true },
];

/** The world is a grid of cells around each shop's store, and some cells have a pickup point. */
const CELL = 0.006;
/**
 * Cells on each side of the middle one: 29 by 29, so 841 cells for each network.
 */
const REACH = 14;
const MOST = 60;

/** The store's own cell is crowded: points so close that the map groups them. */
const CROWD = 5;

const CORNERS = ['Kiosk', 'Café', 'Market', 'Books', 'Flowers', 'Bakery'] as const;

const isCrowded = (x: number, y: number) => x === 0 && y === 0;

/**
 * The id carries all that is needed to make the point again: 'DPD_0_0_4' is the fifth in the
 * store's cell. A network code must not contain an underscore, because `findPickupPoint` splits
 * there.
 */
function pointAt(shop: CountryShop, network: Network, x: number, y: number, place: number): PickupPointDataFragment {
  const id = `${network.code}_${x}_${y}_${place}`;
  const random = randomFrom(`${shop.code} ${id}`);
  const { city, lat, lon, street, zip } = townOf(shop);
  // With 0.7 of a cell at most, a point stays inside its own cell.
  const spread = isCrowded(x, y) ? 0.0008 : CELL * 0.7;
  // The fields draw from `random` from top to bottom, so a new draw above the coordinates would
  // move every point. The street loses the store's house number before it gets its own: 'Long
  // Street 12a' becomes 'Long Street'.
  return {
    id,
    pickupPointCarrier: network.code,
    // One point has a marker that this version of the app doesn't know.
    iconName: isCrowded(x, y) && place === CROWD - 1 ? 'carrier-pigeon' : network.iconName,
    address: {
      name: network.isLocker
        ? `${network.name} ${random.between(100, 999)}`
        : `${random.pick(CORNERS)} ${network.name}`,
      street: `${street.replace(/\s*\d+\w*$/, '')} ${random.between(1, 140)}`,
      city,
      zip,
      coordinates: {
        lat: lat + x * CELL + random.next() * spread,
        lon: lon + y * CELL * 1.5 + random.next() * spread,
      },
    },
    distance: null,
    openingHours: network.isLocker
      ? openingHours(shop, '0:00 – 24:00', '0:00 – 24:00', '0:00 – 24:00')
      : openingHours(shop, '8:00 – 19:00', '9:00 – 13:00', '–'),
  };
}

function pointsIn(shop: CountryShop, network: Network, x: number, y: number) {
  const lot = randomFrom(`${shop.code} ${network.code} ${x} ${y}`);
  // Outside the store's cell about three cells in ten have a point, and none has more than one.
  const count = isCrowded(x, y) ? CROWD : lot.chance(0.3) ? 1 : 0;
  return Array.from({ length: count }, (_, place) => pointAt(shop, network, x, y, place));
}

const METRES_PER_DEGREE = 111_320;

function metresBetween(from: { lat: number; lon: number }, { address }: PickupPointDataFragment) {
  const { lat, lon } = address?.coordinates ?? {};
  const north = ((lat ?? 0) - from.lat) * METRES_PER_DEGREE;
  // Degrees of longitude shrink towards the poles: at 50° north one is about 71.6 km. Treating the
  // ground as flat is close enough over a few kilometres.
  const east = ((lon ?? 0) - from.lon) * METRES_PER_DEGREE * Math.cos((from.lat * Math.PI) / 180);
  return Math.round(Math.hypot(north, east));
}

/** The nearest pickup points of these networks, with their distance in metres. */
export function pickupPointsAround(shop: CountryShop, from: { lat: number; lon: number }, codes: readonly string[]) {
  const town = townOf(shop);
  const x = Math.round((from.lat - town.lat) / CELL);
  // Cells are 1.5 times as wide in degrees, which makes them nearly square at 48° north, about 670
  // m each way.
  const y = Math.round((from.lon - town.lon) / (CELL * 1.5));
  const cells = Array.from({ length: 2 * REACH + 1 }, (_, index) => index - REACH);
  // Distances must be there before the sort, and the sort before the cut, or nearer points would
  // be lost.
  return networks
    .filter(({ code }) => codes.includes(code))
    .flatMap((network) =>
      cells.flatMap((north) => cells.flatMap((east) => pointsIn(shop, network, x + north, y + east))),
    )
    .map((point) => ({ ...point, distance: metresBetween(from, point) }))
    .sort((one, other) => one.distance - other.distance)
    .slice(0, MOST);
}

/**
 * 'GLS_2_-1_0' makes cell 2, -1 again and takes its first point. A place that is left out or
 * beyond the count gives undefined, and `distance` stays null, as there is nothing to measure
 * from.
 */
export function findPickupPoint(shop: CountryShop, id: string): PickupPointDataFragment | undefined {
  const [code, ...cell] = id.split('_');
  const network = networks.find((candidate) => candidate.code === code);
  const [x, y, place] = cell.map(Number);
  if (!network || !Number.isInteger(x) || !Number.isInteger(y)) return undefined;
  return pointsIn(shop, network, x ?? 0, y ?? 0)[place ?? -1];
}
