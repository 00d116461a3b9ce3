import { useTranslation } from 'core-hooks';
import { useState } from 'react';

import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Text } from '../../atoms/Text';
import { Translated } from './Translated';

/** Translates a review when somebody asks for it. */
export function Translatable({ id }: { id: string }) {
  const { t } = useTranslation();
  const [isWanted, setIsWanted] = useState(false);
  if (isWanted) return <Translated id={id} />;
  return (
    <PressableOpacity alignSelf="flex-end" py="s12" my={-12} onPress={() => setIsWanted(true)}>
      <Text fontSize="xs" color="textBody" textDecoration="underline" m={0}>
        {t('general.translate')}
      </Text>
    </PressableOpacity>
  );
}
