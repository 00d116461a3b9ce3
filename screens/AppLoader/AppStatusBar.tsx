import { Config } from 'core-config';
import { useUserStore } from 'core-stores';
import { StatusBar } from 'core-ui';

/**
 * The main brand starts on dark, the second brand's mark on light. After the introduction most screens are light: those
 * that aren't say so themselves.
 */
export function AppStatusBar({ isAnimationComplete }: { isAnimationComplete: boolean }) {
  const introductionSeen = useUserStore.use.introductionSeen();
  return <StatusBar isDark={!introductionSeen && (Config.IS_TROVANA || isAnimationComplete)} />;
}
