import { Config } from 'core-config';

import { Text, type TextProps } from '../../atoms/Text';

export const Label = (props: TextProps) => (
  <Text
    fontSize="2xs"
    fontWeight="heavy"
    lineHeight="s20"
    numberOfLines={1}
    textTransform={Config.IS_LUMISSE ? 'none' : 'uppercase'}
    {...props}
  />
);
