import { spacing } from 'core-theme';
import { isValidElement, type ReactElement, type Ref } from 'react';
import type { Text as PlatformText } from 'react-native';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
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
  /** How wide these controls are. */
  controls: { left: number; right: number };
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
  controls,
}: TopNavigationCenterProps) {
  const texts = (
    <Box wide={!restrictTitleWidth} maxW="100%" justify="center" tall align={ALIGN[textAlign]}>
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
  const left = restrictTitleWidth ? Math.max(spacing.s60, controls.left) : 0;
  const right = restrictTitleWidth ? Math.max(spacing.s60, controls.right) : 0;
  return (
    <Row flex={1} tall justify="center" pl={left} pr={right} pointerEvents="none">
      {/* Beside the narrower control: centres the title on the screen, and gives way to a long one. Two sides that grow
          would do so in browsers alone. */}
      {right > left && <Box flexShrink={1} w={right - left} />}
      {texts}
      {left > right && <Box flexShrink={1} w={left - right} />}
    </Row>
  );
}
