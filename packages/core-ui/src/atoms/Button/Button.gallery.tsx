import { Box } from '../Box';
import { Row } from '../Row';
import { Svg } from '../Svg';
import { Button } from './Button';
import { buttonVariant } from './colorSchemes';

const press = () => undefined;

export default () => (
  <Box gap="s8">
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
