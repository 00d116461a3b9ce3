/*
 * Offers a quiet way to put something off, as a centred line of capitals. While `isLoading` is
 * true it takes no presses but looks no different through its own text: there is no spinner here.
 */
import { useTranslation } from 'core-hooks';

import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Text } from '../../atoms/Text';

interface Props {
  onPress: () => void;
  isLoading?: boolean;
}

export function MaybeLater({ onPress, isLoading = false }: Props) {
  const { t } = useTranslation();
  return (
    <PressableOpacity onPress={onPress} disabled={isLoading} py="s16" px="s8">
      <Text color="inputBorder" textAlign="center" textTransform="uppercase" m={0}>
        {t('general.maybeLater')}
      </Text>
    </PressableOpacity>
  );
}
