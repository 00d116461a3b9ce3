import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { ABox, PressableOpacity, Text } from 'core-ui';
import { FadeIn, FadeOut } from 'react-native-reanimated';

/** For whoever can't scratch, or doesn't care to. */
export function ScratchAction({ isFinished, onPress }: { isFinished: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  if (isFinished) return null;
  return (
    <ABox entering={FadeIn.delay(duration.d300)} exiting={FadeOut.duration(duration.d300)}>
      <PressableOpacity onPress={onPress} p="s12">
        <Text fontSize="2xs" color="singletons.white" textDecoration="underline">
          {t('screens.scratchCard.action')}
        </Text>
      </PressableOpacity>
    </ABox>
  );
}
