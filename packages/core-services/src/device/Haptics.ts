import { Logger } from 'core-utils';
import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';

const impact = (style: ImpactFeedbackStyle) => async () => {
  try {
    await impactAsync(style);
  } catch (error) {
    Logger.sentry.captureException(error);
  }
};

export const Haptics = {
  impactFeedbackLight: impact(ImpactFeedbackStyle.Light),
  impactFeedbackMedium: impact(ImpactFeedbackStyle.Medium),
};
