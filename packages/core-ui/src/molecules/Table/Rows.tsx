import { compositionKey } from 'core-utils';

import { Center } from '../../atoms/Center';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

type Cell = { title?: string | null; value?: string | null };

export interface TableLine {
  items?: Cell[] | null;
}

const read = ({ title, value }: Cell) => [title, value].filter(Boolean).join(' ');

/** Every other line is shaded, whether or not the lines between them have anything to show. */
export const Rows = ({ data }: { data: TableLine[] }) =>
  data.map(({ items }, line) =>
    items?.length ? (
      <Row
        // biome-ignore lint/suspicious/noArrayIndexKey: lines have nothing of their own, and two can be alike
        key={line}
        wide
        py="s8"
        bg={line % 2 === 0 ? 'backgroundLight' : 'transparent'}
        accessible
        accessibilityLabel={items.map(read).join(', ')}
      >
        {items.map(({ title, value }, index) => (
          <Center key={compositionKey(title, index)} flex={1} px="s2">
            <Text fontSize="2xs" textAlign="center" m={0}>
              {value}
            </Text>
          </Center>
        ))}
      </Row>
    ) : null,
  );
