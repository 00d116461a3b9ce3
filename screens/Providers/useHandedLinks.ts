/** On a phone the navigation receives links by itself. */
export const useHandedLinks = (_navigation: unknown) => () => undefined;
