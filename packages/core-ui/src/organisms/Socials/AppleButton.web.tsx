/** Browsers have no button of Apple's. */
export const AppleButton = (_: { isDisabled: boolean; onPress: () => void }) => null;
