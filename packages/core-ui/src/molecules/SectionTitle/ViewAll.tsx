/*
 * Renders a small underlined link with a translated label, made to stand beside a heading.
 */
import { useTranslation } from 'core-hooks';

import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Text } from '../../atoms/Text';

interface Props {
  onPress?: () => void;
  /** For a dark background. */
  inverse?: boolean;
}

/**
 * The text is tiny, so the hit slop extends the area that takes a touch by 12 points on each side.
 */
export function ViewAll({ onPress, inverse = false }: Props) {
  const { t } = useTranslation();
  return (
    <PressableOpacity onPress={onPress} cancelable={false} hitSlop={12} pl="s12">
      <Text
        fontSize="2xs"
        fontWeight="medium"
        lineHeight="s24"
        textDecoration="underline"
        color={inverse ? 'textSecondary' : 'textBody'}
        m={0}
      >
        {t('general.viewAll')}
      </Text>
    </PressableOpacity>
  );
}
