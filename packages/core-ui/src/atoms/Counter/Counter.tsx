import { Center } from '../Center';
import { Text } from '../Text';

export const Counter = ({ count }: { count: number }) => (
  <Center bg="primary.base" px="s6" py="s1" borderRadius="r8">
    <Text fontSize="3xs" color="singletons.white" m={0}>
      {count}
    </Text>
  </Center>
);
