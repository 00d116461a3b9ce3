import { Config } from 'core-config';
import { Text, type TextProps } from 'core-ui';

/** Prominent words of the confirmation, in capitals in the main brand. */
export const Heading = (props: TextProps) => (
  <Text fontWeight="heavy" textTransform={Config.IS_LUMISSE ? 'none' : 'uppercase'} {...props} />
);
