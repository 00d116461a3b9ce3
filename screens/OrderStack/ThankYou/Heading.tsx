import { headingCase } from 'core-theme';
import { Text, type TextProps } from 'core-ui';

/** Prominent words of the confirmation, in capitals in the main brand. */
export const Heading = (props: TextProps) => <Text fontWeight="heavy" textTransform={headingCase} {...props} />;
