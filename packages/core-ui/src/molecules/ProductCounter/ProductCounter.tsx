import { Config } from 'core-config';

import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { CounterHandle } from './CounterHandle';

interface Props {
  count: number;
  /** The product's, for readers of the screen. */
  name?: string | null;
  /** Both get the count that was shown, not the new one. */
  onPressDecrease: (count: number) => void;
  onPressIncrease: (count: number) => void;
}

/** They run to the tops of the round handles, so that the three read as one control. */
const Rules = () => (
  <Box
    absolute
    top={0}
    bottom={0}
    left={-15}
    right={-15}
    borderTopWidth="s1"
    borderBottomWidth="s1"
    borderColor="textBody"
    pointerEvents="none"
  />
);

/** Shows a cart line's quantity. The caller keeps it, and sets any upper limit. */
export const ProductCounter = ({ count, name, onPressDecrease, onPressIncrease }: Props) => (
  <Row align="center">
    <CounterHandle type="decrease" name={name} isDisabled={count <= 1} onPress={() => onPressDecrease(count)} />
    <Center w="s30" h="s30">
      {Config.IS_TROVANA && <Rules />}
      <Text fontSize="2xs" lineHeight="s16" fontWeight="heavy" m={0}>
        {count}
      </Text>
    </Center>
    <CounterHandle type="increase" name={name} onPress={() => onPressIncrease(count)} />
  </Row>
);
