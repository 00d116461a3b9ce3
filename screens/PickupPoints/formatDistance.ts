import { dayjs } from 'core-utils';

/** Metres as "850 m" or "1.2 km". */
export function formatDistance(metres: number) {
  if (metres < 1000) return `${Math.round(metres)} m`;
  const kilometres = new Intl.NumberFormat(dayjs.locale(), { maximumFractionDigits: metres < 10_000 ? 1 : 0 });
  return `${kilometres.format(metres / 1000)} km`;
}
