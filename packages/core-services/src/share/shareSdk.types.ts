import type { ShareContent, ShareOptions } from 'react-native';

/** Opens the system's share sheet and waits until it is closed. False where there is none. */
export type OpenShareSheet = (content: ShareContent, options?: ShareOptions) => Promise<boolean>;
