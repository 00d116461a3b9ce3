import { Config } from 'core-config';

import { Center } from '../../atoms/Center';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { CounterHandle } from './CounterHandle';

interface Props {
  count: number;
  /** Both get the count that was shown, not the new one. */
  onPressDecrease: (count: number) => void;
  onPressIncrease: (count: number) => void;
}

const rules = Config.IS_TROVANA ? 's1' : 's0';

/** Shows a cart line's quantity. The caller keeps it, and sets any upper limit. */
export const ProductCounter = ({ count, onPressDecrease, onPressIncrease }: Props) => (
  <Row align="center">
    <CounterHandle type="decrease" count={count} isDisabled={count <= 1} onPress={() => onPressDecrease(count)} />
    <Center w="s30" h="s30" borderTopWidth={rules} borderBottomWidth={rules} borderColor="textBody">
      <Text fontSize="2xs" lineHeight="s16" fontWeight="heavy" m={0}>
        {count}
      </Text>
    </Center>
    <CounterHandle type="increase" count={count} onPress={() => onPressIncrease(count)} />
  </Row>
);
