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

/** Browsers take the focus out of the field as soon as a press beside it begins, before the press can do its work. */
export const keepFocus = Platform.OS === 'web' && {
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
