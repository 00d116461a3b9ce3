import { Device, duration } from 'core-theme';

/** How a screen comes in within a tab's stack. */
export const PUSH = { animation: Device.isApple ? 'default' : 'fade' } as const;

/** For the search, whose field moves by itself. */
export const NO_PUSH = { animation: 'none', animationDuration: duration.d200 } as const;
