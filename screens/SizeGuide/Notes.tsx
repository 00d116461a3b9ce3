import { Box, Text } from 'core-ui';
import { compositionKey } from 'core-utils';

interface Props {
  notes?: { title?: string | null; text?: string | null }[] | null;
}

/** Headings, each with what there is to know. */
export const Notes = ({ notes }: Props) =>
  notes?.length ? (
    <Box px="s16" pt="s24" gap="s16">
      {notes.map(({ title, text }, index) => (
        <Box key={compositionKey(title, index)} gap="s4">
          <Text fontSize="xs" fontWeight="heavy" m={0}>
            {title}
          </Text>
          <Text fontSize="2xs" m={0}>
            {text}
          </Text>
        </Box>
      ))}
    </Box>
  ) : null;
