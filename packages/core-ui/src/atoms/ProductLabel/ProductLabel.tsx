import { byBrand } from 'core-config';
import type { Color } from 'core-theme';

import { Box } from '../Box';
import { Row } from '../Row';
import { Text } from '../Text';

interface Props {
  value?: string | null;
  /** The server's colour of the badge. */
  color?: Color | null;
}

export const ProductLabel = ({ value, color }: Props) => (
  <Box align="flex-start" justify="center" pl={byBrand({ trovana: 's0', lumisse: 's4' })}>
    <Row bg={color || 'singletons.white'} px="s6" py="s4" pb="s3" align="center" borderRadius="r4">
      <Text
        color={color ? 'singletons.white' : 'singletons.black'}
        fontSize="3xs"
        fontWeight="bold"
        textTransform="uppercase"
        m={0}
      >
        {value}
      </Text>
    </Row>
  </Box>
);
