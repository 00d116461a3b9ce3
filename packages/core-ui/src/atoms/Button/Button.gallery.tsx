import { useState } from 'react';

import { Box } from '../Box';
import { Row } from '../Row';
import { Svg } from '../Svg';
import { Button } from './Button';
import { buttonVariant } from './colorSchemes';

const press = () => undefined;

function Busy() {
  const [isBusy, setIsBusy] = useState(false);
  return (
    <Row gap="s12">
      <Button fullWidth={false} isLoading={isBusy} onPress={() => setIsBusy(true)} testID="busy">
        Becomes busy
      </Button>
      <Button fullWidth={false} variant="solidGrey" onPress={() => setIsBusy(false)}>
        Done
      </Button>
    </Row>
  );
}

export default () => (
  <Box gap="s8">
    <Busy />
    {Object.values(buttonVariant).map((variant) => (
      <Row key={variant} gap="s8" bg={/light|transparent|ghost/i.test(variant) ? 'backgroundXGray' : undefined} p="s4">
        {(['primary', 'secondary', 'tertiary'] as const).map((color) => (
          <Box key={color} flex={1}>
            <Button variant={variant} color={color} size="md" onPress={press} testID={`${variant}-${color}`}>
              {variant}
            </Button>
          </Box>
        ))}
      </Row>
    ))}
    <Button onPress={press}>Add to cart</Button>
    <Button isLoading onPress={press}>
      Add to cart
    </Button>
    <Button isDisabled onPress={press}>
      Add to cart
    </Button>
    <Button variant="solidGrey" size="lg" accessoryRight={<Svg name="arrow-right" />} onPress={press}>
      Show more
    </Button>
  </Box>
);
