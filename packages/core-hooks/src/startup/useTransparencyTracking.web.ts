/** Browsers have no such question, and the package of the phones' one doesn't load there. */
export const useTransparencyTracking = () => undefined;
