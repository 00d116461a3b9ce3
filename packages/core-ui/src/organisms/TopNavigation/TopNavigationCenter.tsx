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

/** Both grow alike, which centres the title; beside a wide control it makes way. */
const Side = ({ width }: { width: number }) => <Box flexGrow={1} w={0} minW={Math.max(spacing.s60, width)} />;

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
    <Box flexGrow={restrictTitleWidth ? 0 : 1} flexShrink={1} justify="center" tall align={ALIGN[textAlign]}>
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
  return (
    <Row flex={1} tall pointerEvents="none">
      {restrictTitleWidth && <Side width={controls.left} />}
      {texts}
      {restrictTitleWidth && <Side width={controls.right} />}
    </Row>
  );
}
