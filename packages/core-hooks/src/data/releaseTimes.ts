import type { RaffleProductDataFragment } from 'core-api';

type Release = Pick<RaffleProductDataFragment, 'status' | 'openedAt' | 'closedAt'>;

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
/** While a release should be open, or over, and the shop has yet to notice. */
const IMPATIENT = 10 * SECOND;

const hasPassed = (date: string | null | undefined, now: number) => Boolean(date) && Date.parse(date ?? '') <= now;

/** Some releases stay open beyond their end: the shop gets a minute to say otherwise. */
function isLate({ status, openedAt, closedAt }: Release, now: number) {
  if (status === 'COMING') return hasPassed(openedAt, now) && !hasPassed(closedAt, now);
  return status === 'OPEN' && hasPassed(closedAt, now) && !hasPassed(closedAt, now - MINUTE);
}

const getChanges = ({ openedAt, closedAt }: Release) =>
  [openedAt, closedAt].flatMap((date) => (date ? Date.parse(date) : [])).filter(Number.isFinite);

/** Whether a release has opened or closed since the shop was asked. */
export const hasChangedSince = (releases: readonly Release[], askedAt: number) =>
  releases.some((release) => getChanges(release).some((change) => change > askedAt && change <= Date.now()));

/** The time until the shop should be asked again, or false when nothing more will change. */
export function getNextLook(releases: readonly Release[]) {
  const now = Date.now();
  if (releases.some((release) => isLate(release, now))) return IMPATIENT;
  const next = Math.min(...releases.flatMap(getChanges).filter((change) => change > now));
  // Timers of several weeks would fire at once.
  return Number.isFinite(next) ? Math.min(HOUR, next - now + SECOND) : false;
}

/** An answer stays good until a release opens or closes. */
export const getFreshness = (releases: readonly Release[], askedAt: number) =>
  hasChangedSince(releases, askedAt) ? 0 : HOUR;
