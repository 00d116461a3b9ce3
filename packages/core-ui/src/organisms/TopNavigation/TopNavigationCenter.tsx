import { isValidElement, type ReactElement, type Ref } from 'react';
import type { Text as PlatformText } from 'react-native';

import { Box } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';

export interface TopNavigationCenterProps {
  titleRef?: Ref<PlatformText>;
  title?: string | number | ReactElement;
  subtitle?: string | ReactElement;
  textAlign?: 'center' | 'left' | 'right';
  titleFontSize?: TextProps['fontSize'];
  subtitleFontSize?: TextProps['fontSize'];
  /** Keeps a long title clear of the controls at the sides. */
  restrictTitleWidth?: boolean;
}

const ALIGN = { center: 'center', left: 'flex-start', right: 'flex-end' } as const;

const isText = (value: unknown) => typeof value === 'string' || typeof value === 'number';

export function TopNavigationCenter({
  titleRef,
  title,
  subtitle,
  textAlign = 'center',
  titleFontSize = 'sm',
  subtitleFontSize = 'xs',
  restrictTitleWidth = false,
}: TopNavigationCenterProps) {
  return (
    <Box
      flex={1}
      justify="center"
      tall
      px={restrictTitleWidth ? 's60' : 's0'}
      align={ALIGN[textAlign]}
      pointerEvents="none"
    >
      {title ? (
        <Box maxW="100%">
          {isText(title) ? (
            <Text
              ref={titleRef}
              textAlign="center"
              fontWeight="heavy"
              fontSize={titleFontSize}
              numberOfLines={1}
              lineHeight="s24"
              accessibilityRole="header"
            >
              {title}
            </Text>
          ) : (
            title
          )}
        </Box>
      ) : null}
      {typeof subtitle === 'string' && subtitle ? (
        <Text fontSize={subtitleFontSize} textAlign="center" color="textBody" fontWeight="medium" lineHeight="s14">
          {subtitle}
        </Text>
      ) : null}
      {isValidElement(subtitle) && subtitle}
    </Box>
  );
}
