export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** Sample dates are kept as days from now, so that the shop looks alive whenever it starts. */
export const daysFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();
