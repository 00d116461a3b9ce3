import { headingCase } from 'core-theme';
import { Box, Divider, Row, Text } from 'core-ui';
import type { ReactNode } from 'react';

interface Props {
  title?: string;
  subtitle?: string;
  /** At the end of the row. */
  accessory?: ReactNode;
  /** Whether a line parts it from its section. */
  isParted?: boolean;
}

/** Heads a section of a step. */
export const SectionHeader = ({ title, subtitle, accessory, isParted = true }: Props) => (
  <>
    <Row align="center" justify="space-between" gap="s16" py="s14" px="s16">
      <Box flexShrink={1} gap="s4">
        <Text fontSize="xs" fontWeight="heavy" m={0} textTransform={headingCase} accessibilityRole="header">
          {title}
        </Text>
        {subtitle && (
          <Text fontSize="2xs" m={0}>
            {subtitle}
          </Text>
        )}
      </Box>
      {accessory}
    </Row>
    <Divider bg={isParted ? undefined : 'transparent'} />
  </>
);
