import type { ReactNode } from 'react';

import { Box } from '../Box';
import { PressableOpacity } from '../PressableOpacity';
import { Row } from '../Row';
import { Text } from '../Text';

interface Props {
  label?: string;
  value?: string | null;
  /** Shown while there is no value. */
  placeholder?: string;
  accessoryRight?: ReactNode;
  isDisabled?: boolean;
  onPress?: () => void;
  testID?: string;
  /** Stands between the value and what is at the right. */
  children?: ReactNode;
}

/** Looks like a text field and opens a choice. */
export const SelectButton = ({
  label,
  value,
  placeholder,
  accessoryRight,
  isDisabled,
  onPress,
  testID,
  children,
}: Props) => (
  <PressableOpacity
    wide
    disabled={isDisabled}
    onPress={onPress}
    testID={testID}
    accessibilityLabel={[label, value || placeholder].filter(Boolean).join(' ')}
  >
    <Row
      h={54}
      px="s16"
      align="center"
      borderWidth="s1"
      borderRadius="r8"
      borderColor={isDisabled ? 'inputBorderDisable' : 'inputBorder'}
      bg={isDisabled ? 'inputBackgroundDisable' : 'background'}
    >
      <Box flex={1}>
        {label && (
          <Text fontSize="3xs" color={isDisabled ? 'inputTextDisable' : 'textBody'} numberOfLines={1} m={0}>
            {label}
          </Text>
        )}
        <Text
          fontWeight={value ? 'medium' : 'regular'}
          color={isDisabled ? 'inputTextDisable' : value ? 'textPrimary' : 'textBody'}
          numberOfLines={1}
          m={0}
        >
          {value || placeholder}
        </Text>
      </Box>
      {children}
      {accessoryRight}
    </Row>
  </PressableOpacity>
);
