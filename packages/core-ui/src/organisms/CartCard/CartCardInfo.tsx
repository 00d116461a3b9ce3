import { compositionKey, concatOptionStrings, firstLetterToUpperCase } from 'core-utils';
import { memo } from 'react';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { useCartCardState } from './cartCardState';

const Attribute = memo(function Attribute({ name, value }: { name: string; value: string }) {
  return (
    <Text fontSize="2xs" color="textBody" numberOfLines={1} m={0}>
      {`${firstLetterToUpperCase(name)}: ${value}`}
    </Text>
  );
});

export function CartCardInfo({ showCount = false }: { showCount?: boolean }) {
  const { name, category, attributes, count } = useCartCardState();
  return (
    <Row gap="s8">
      {showCount && (
        <Text fontSize="2xs" fontWeight="heavy" m={0}>
          {`${count ?? 0}x`}
        </Text>
      )}
      <Box flex={1} gap="s4">
        {name ? (
          <Text fontSize="2xs" fontWeight="medium" numberOfLines={2} m={0}>
            {concatOptionStrings(name, category)}
          </Text>
        ) : null}
        {attributes?.map((attribute, index) => (
          <Attribute
            key={compositionKey(attribute.name, index)}
            name={attribute.name ?? ''}
            value={attribute.value ?? ''}
          />
        ))}
      </Box>
    </Row>
  );
}
