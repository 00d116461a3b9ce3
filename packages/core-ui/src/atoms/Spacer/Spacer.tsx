import { Box, type BoxProps } from '../Box';

/** Takes the room that is left over, or just the size that it is given. */
export const Spacer = (props: Pick<BoxProps, 'w' | 'h'>) => (
  <Box flex={props.w === undefined && props.h === undefined ? 1 : undefined} {...props} />
);
