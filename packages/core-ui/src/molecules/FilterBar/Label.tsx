import { headingCase } from 'core-theme';

import { Text, type TextProps } from '../../atoms/Text';

export const Label = (props: TextProps) => (
  <Text fontSize="2xs" fontWeight="heavy" lineHeight="s20" numberOfLines={1} textTransform={headingCase} {...props} />
);
