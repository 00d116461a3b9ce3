import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { Platform } from 'react-native';

import { ActivityIndicator } from '../ActivityIndicator';
import { GlyphIcon } from '../GlyphIcon';
import { PressableOpacity } from '../PressableOpacity';

export interface AccessoryRightProps {
  onReset: () => void;
  isLoading: boolean;
  isEmpty: boolean;
}

/** Browsers take the focus out of the field at any press beside it, though the next word is about to be typed. */
const keepFocus = Platform.OS === 'web' && {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

/** The end of a search field: a cross that empties it, or a spinner. */
export function AccessoryRight({ onReset, isLoading, isEmpty }: AccessoryRightProps) {
  const { t } = useTranslation();
  if (isLoading) return <ActivityIndicator />;
  if (isEmpty) return null;
  return (
    <PressableOpacity
      {...keepFocus}
      p={spacing.s6}
      hitSlop={9}
      onPress={onReset}
      accessibilityLabel={t('general.delete')}
    >
      <GlyphIcon name="circle-with-cross" size={14} />
    </PressableOpacity>
  );
}
