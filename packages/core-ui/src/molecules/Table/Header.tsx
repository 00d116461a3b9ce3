import { compositionKey } from 'core-utils';

import { Center } from '../../atoms/Center';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

export const Header = ({ columns }: { columns: { title: string }[] }) => (
  // Each figure is read with its heading.
  <Row wide aria-hidden>
    {columns.map(({ title }, index) => (
      <Center key={compositionKey(title, index)} flex={1} py="s16" px="s2">
        <Text fontSize="xs" fontWeight="heavy" textAlign="center" m={0}>
          {title}
        </Text>
      </Center>
    ))}
  </Row>
);
