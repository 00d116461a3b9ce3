import { headingCase } from 'core-theme';

import { Text, type TextProps } from '../../atoms/Text';

interface Props extends TextProps {
  disabled?: boolean;
}

export const LinkText = ({ disabled, color = 'textPrimary', fontWeight = 'heavy', ...props }: Props) => (
  <Text
    fontSize="xs"
    fontWeight={fontWeight}
    textTransform={headingCase}
    // A row has room for two.
    numberOfLines={2}
    mt="s0"
    mb="s0"
    color={disabled ? 'textSecondary' : color}
    {...props}
  />
);
