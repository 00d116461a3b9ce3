/*
 * Draws one of the counter's two round buttons. The type picks the icon, its colour, the spoken
 * step and the test id from one table, while the caller decides when the button is disabled and
 * what a press does.
 */
import { useTranslation } from 'core-hooks';
import { Device, spacing } from 'core-theme';

import { Center } from '../../atoms/Center';
import { GlyphIcon } from '../../atoms/GlyphIcon';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { testID } from '../../testID';

/**
 * The step is only read out, not calculated with.
 */
const HANDLES = {
  decrease: { glyph: 'minus', color: 'singletons.black', step: '−1', id: testID.cart.removeProduct },
  increase: { glyph: 'plus', color: 'primary.base', step: '+1', id: testID.cart.addProduct },
} as const;

interface Props {
  type: keyof typeof HANDLES;
  name?: string | null;
  isDisabled?: boolean;
  onPress: () => void;
}

export function CounterHandle({ type, name, isDisabled = false, onPress }: Props) {
  const { t } = useTranslation();
  // In English, plus on a product named Halden is read as "Halden, Amount +1". Without a name the
  // filter drops that part and its comma.
  const { glyph, color, step, id } = HANDLES[type];
  return (
    <PressableOpacity
      accessible
      accessibilityLabel={[name, `${t('general.amount')} ${step}`].filter(Boolean).join(', ')}
      disabled={isDisabled}
      onPress={onPress}
      hitSlop={8}
      borderRadius="r16"
      testID={Device.selectOnlyIOS(id)}
    >
      <Center
        w="s30"
        h="s30"
        borderWidth="s1"
        borderColor="textBody"
        borderRadius="r16"
        bg={isDisabled ? 'inputBorder' : 'transparent'}
        testID={Device.selectOnlyAndroid(id)}
      >
        <GlyphIcon name={glyph} size={spacing.s16} color={color} />
      </Center>
    </PressableOpacity>
  );
}
