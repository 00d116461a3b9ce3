import type { Color } from 'core-theme';
import type { ReactNode } from 'react';

import { GlyphIcon } from '../../atoms/GlyphIcon';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';

const LOOKS: Record<'error' | 'info' | 'success' | 'warning', { background: Color; icon?: ReactNode }> = {
  error: { background: 'status.error:o10', icon: <Svg name="error-cross" size="s22" color="status.error" /> },
  info: { background: 'background', icon: <GlyphIcon name="information-circle" size={24} /> },
  success: { background: 'status.success:o10' },
  warning: { background: 'status.warning:o10' },
};

interface Props {
  message?: string | null;
  type: keyof typeof LOOKS;
}

export function Warning({ message, type }: Props) {
  // The server may name types that this version doesn't know.
  const look = LOOKS[type] as (typeof LOOKS)[typeof type] | undefined;
  return (
    <Row wide align="center" p="s16" gap="s16" borderRadius="r8" bg={look?.background}>
      {look?.icon}
      <Text flex={1} fontSize="2xs" fontWeight="medium" color="textBody" m={0}>
        {message}
      </Text>
    </Row>
  );
}
