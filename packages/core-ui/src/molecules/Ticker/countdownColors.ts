/** The countdown looks the same in every theme. */
export const ACTIVE = '#98C897';
export const INACTIVE = '#0B4209';
