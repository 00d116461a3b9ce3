import { Center } from '../Center';
import { Row } from '../Row';
import { Text } from '../Text';
import { GlyphIcon, glyphNames } from './GlyphIcon';

export default () => (
  <Row wrap="wrap" gap="s12">
    {glyphNames.map((name) => (
      <Center key={name} w={80} gap="s8">
        <GlyphIcon name={name} size={32} />
        <Text fontSize="4xs" textAlign="center">
          {name}
        </Text>
      </Center>
    ))}
  </Row>
);
