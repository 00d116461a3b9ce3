/** Browsers have no button of Apple's. */
export const AppleButton = (_: { onPress: () => void }) => null;
