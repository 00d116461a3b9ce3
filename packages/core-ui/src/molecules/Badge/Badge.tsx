import { spacing, typography } from 'core-theme';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

/** A single digit is taller than wide: the badge has to be round all the same. */
const SMALLEST = typography.fontSizes['3xs'].orvek.lineHeight + 2 * spacing.s1;

/** Digits have nothing below their line, so they would sit too high. */
const middle = { transform: [{ translateY: 0.5 }] };

export const Badge = ({ count }: { count: number | string }) => (
  <Box bg="status.error" p="s1" minW={SMALLEST} aspectRatio={1} borderRadius={50} align="center" justify="center">
    <Row px="s2">
      <Text
        fontSize="3xs"
        fontWeight="medium"
        color="singletons.white"
        fontFamily="orvek"
        textAlign="center"
        mt="s0"
        mb="s0"
        style={middle}
      >
        {count}
      </Text>
    </Row>
  </Box>
);
