import { Box } from '../Box';

export const Col = Box;
