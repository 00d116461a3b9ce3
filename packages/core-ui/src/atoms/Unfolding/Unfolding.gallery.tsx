import { useState } from 'react';

import { Box } from '../Box';
import { Button } from '../Button';
import { PressableColor } from '../PressableColor';
import { Row } from '../Row';
import { Text } from '../Text';
import { TextInput } from '../TextInput';
import { Unfolding } from './Unfolding';
import { useFold } from './useFold';

export default function Panel() {
  const { toggle, ...fold } = useFold();
  const [lines, setLines] = useState(1);
  return (
    <Box mx={-16}>
      <PressableColor onPress={toggle} testID="header">
        <Row p="s16" align="center" justify="space-between">
          <Text fontWeight="heavy">Gift / Promo code</Text>
          <Unfolding.Arrow progress={fold.progress} />
        </Row>
      </PressableColor>
      <Unfolding {...fold}>
        <Box p="s16" gap="s12">
          <TextInput label="Code" name="code" />
          {Array.from({ length: lines }, (_, line) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they are all alike
            <Text key={line}>The panel grows with what is in it.</Text>
          ))}
          <Button onPress={() => setLines(lines + 1)} testID="more">
            Confirm
          </Button>
        </Box>
      </Unfolding>
      <Text p="s16">What stands below it</Text>
    </Box>
  );
}
