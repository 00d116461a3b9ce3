import { Config } from 'core-config';
import { StatusBar } from 'core-ui';

/** The main brand starts on dark, the second brand's mark on light. */
export const AppStatusBar = ({ isAnimationComplete }: { isAnimationComplete: boolean }) => (
  <StatusBar isDark={Config.IS_TROVANA || isAnimationComplete} />
);
