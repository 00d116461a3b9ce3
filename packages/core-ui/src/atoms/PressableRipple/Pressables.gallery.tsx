import { Center } from '../Center';
import { PressableColor } from '../PressableColor';
import { PressableOpacity } from '../PressableOpacity';
import { Text } from '../Text';
import { PressableRipple } from './PressableRipple';

const press = () => undefined;

export default () => (
  <>
    {[PressableOpacity, PressableColor, PressableRipple].map((Pressable, index) => (
      <Pressable key={Pressable.name} onPress={press} testID={`pressable-${index}`}>
        <Center h="s60" borderWidth="s1" borderColor="divider.light">
          <Text>{['Dims', 'Tints', 'Ripples'][index]}</Text>
        </Center>
      </Pressable>
    ))}
    <PressableColor isSelected onPress={press}>
      <Text p="s16">Selected</Text>
    </PressableColor>
  </>
);
