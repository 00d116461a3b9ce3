/*
 * Renders a heading with an optional subtitle beneath it and an optional element at the right. The
 * texts take the width that element leaves, so a long title wraps beside it. The inverse flag
 * colours these texts alone; an accessory such as ViewAll needs its own.
 */
import { headingCase } from 'core-theme';
import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { ViewAll } from './ViewAll';

interface Props {
  title?: string | null;
  subtitle?: string | null;
  accessoryRight?: ReactNode;
  /** For a dark background. */
  inverse?: boolean;
}

export const SectionTitle = ({ title, subtitle, accessoryRight, inverse = false }: Props) => (
  <Row wide>
    <Box flex={1} justify="center">
      <Text
        fontSize="md"
        fontWeight="heavy"
        color={inverse ? 'singletons.white' : 'textPrimary'}
        textTransform={headingCase}
        accessibilityRole="header"
        m={0}
      >
        {title}
      </Text>
      {subtitle ? (
        <Text fontWeight="medium" color={inverse ? 'textSecondary' : 'textBody'} m={0} mt="s4">
          {subtitle}
        </Text>
      ) : null}
    </Box>
    {accessoryRight ? <Box>{accessoryRight}</Box> : null}
  </Row>
);

// Lets callers use the matching link without a second import.
SectionTitle.ViewAll = ViewAll;
