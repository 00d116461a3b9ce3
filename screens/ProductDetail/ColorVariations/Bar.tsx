import { Device } from 'core-theme';
import { Box, type BoxProps, Skeleton } from 'core-ui';

/** A placeholder. Android shows it without its passing light. */
export const Bar = Device.isApple ? Skeleton : (props: BoxProps) => <Box bg="skeleton.background" {...props} />;
