import { compositionKey } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Warning } from '../../molecules/Warning';
import { useCartCardState } from './cartCardState';

/** What the shop has to say about this line. */
export function CartCardNotes() {
  const { notes } = useCartCardState();
  if (!notes?.length) return null;
  return (
    <Box bg="background">
      {notes.map(({ content }, index) => (
        <Warning key={compositionKey(content, index)} type="info" message={content} />
      ))}
    </Box>
  );
}
