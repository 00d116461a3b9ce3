import { Box, Text } from 'core-ui';
import { compositionKey } from 'core-utils';

import type { Property } from './types';

/** A label with its values. */
export const AccordionProperties = ({ label, items }: Property) => (
  <Box wide px="s16" minH="s45">
    <Text fontSize="xs" fontWeight="bold" m={0} mb="s6">
      {label}
    </Text>
    {items?.map(({ id, value }, index) => (
      <Text key={compositionKey(id, index)} fontSize="xs" m={0}>
        {value}
      </Text>
    ))}
  </Box>
);
