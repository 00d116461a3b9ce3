import { useIsFocused } from '@react-navigation/native';
import { ABox, Center, TrvnLoading } from 'core-ui';
import { FadeIn } from 'react-native-reanimated';

/** The veil over a product that another is about to replace. It takes the touches; the bar with the way back lies above. */
export function Fetching({ isFetching }: { isFetching: boolean }) {
  const isFocused = useIsFocused();
  if (!isFetching || !isFocused) return null;
  return (
    <ABox absolute inset={0} zIndex={10} bg="backgroundLight:o50" entering={FadeIn}>
      <Center flex={1}>
        <TrvnLoading />
      </Center>
    </ABox>
  );
}
