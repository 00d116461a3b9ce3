import { Box } from '../Box';
import { Center } from '../Center';

/** Shows a choice. What surrounds it takes the press. */
export const Radio = ({ isChecked = false }: { isChecked?: boolean }) => (
  <Center
    w="s22"
    h="s22"
    borderRadius="r50"
    borderWidth={isChecked ? 's2' : 's1'}
    borderColor={isChecked ? 'primary.base' : 'inputBorder'}
  >
    {isChecked && <Box w="s12" h="s12" borderRadius="r50" bg="primary.base" />}
  </Center>
);
