import { createStandIn } from '../standIn';
import type { LauncherMenu as Menu } from './launcherSdk.types';

export const LauncherMenu = createStandIn<Menu>('launcher', {
  setItems: async () => undefined,
  onChoice: () => () => undefined,
});
