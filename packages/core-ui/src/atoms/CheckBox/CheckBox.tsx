import { Center } from '../Center';
import { Svg } from '../Svg';

/** Shows a choice. What surrounds it takes the press. */
export const CheckBox = ({ isChecked = false }: { isChecked?: boolean }) => (
  <Center w="s16" h="s16" borderWidth="s1" borderColor="primary.base" bg={isChecked ? 'primary.base' : 'transparent'}>
    {isChecked && <Svg name="check" />}
  </Center>
);
