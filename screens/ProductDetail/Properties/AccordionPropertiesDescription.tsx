import { Box, Text } from 'core-ui';
import { compositionKey } from 'core-utils';

import type { Property } from './types';

/** Values that explain themselves. */
export const AccordionPropertiesDescription = ({ items }: Property) => (
  <Box minH="s45">
    {items?.map(({ id, value, description }, index) => (
      <Box key={compositionKey(id, index)} px="s16">
        <Text fontSize="xs" fontWeight="bold" m={0}>
          {value}
        </Text>
        {description ? (
          <Text fontSize="xs" m={0} mt="s6" minH="s66">
            {description}
          </Text>
        ) : null}
      </Box>
    ))}
  </Box>
);
