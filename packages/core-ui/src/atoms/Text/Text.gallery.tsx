import { typography } from 'core-theme';

import { Box } from '../Box';
import { Row } from '../Row';
import { Text, type TextStyleProps } from './Text';

const sizes = Object.keys(typography.fontSizes) as NonNullable<TextStyleProps['fontSize']>[];
const weights = Object.keys(typography.fontWeights.neue) as NonNullable<TextStyleProps['fontWeight']>[];

export default () => (
  <Box>
    {sizes.map((size) => (
      <Row key={size} gap="s12" align="baseline">
        <Text fontSize={size}>Sneakers {size}</Text>
        <Text fontSize={size} fontFamily="orvek" textTransform="uppercase">
          Nové tenisky
        </Text>
      </Row>
    ))}
    {weights.map((weight) => (
      <Text key={weight} fontWeight={weight}>
        {weight}: Zlatý žluťoučký kůň, Καλάθι, Кошик, Número
      </Text>
    ))}
    <Text fontFamily="orvek" fontWeight="medium" fontSize="md" textTransform="uppercase">
      Medium: Můj účet, Καλάθι, Кошик
    </Text>
  </Box>
);
