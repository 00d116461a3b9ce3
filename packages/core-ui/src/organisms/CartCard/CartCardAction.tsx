import { useTranslation } from 'core-hooks';
import { Device } from 'core-theme';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { Center } from '../../atoms/Center';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Svg } from '../../atoms/Svg';
import { testID } from '../../testID';
import { useCartCardState } from './cartCardState';

interface Props {
  onPress: (variantId: string, customizationSessionId?: number | null) => void;
  isLoading?: boolean;
}

/** Takes the line out of the cart. */
export function CartCardAction({ onPress, isLoading = false }: Props) {
  const { t } = useTranslation();
  const { variantId, customizationSessionId, name } = useCartCardState();
  if (isLoading) {
    return (
      <Center w={44} h={44}>
        <ActivityIndicator />
      </Center>
    );
  }
  if (!variantId) return null;
  return (
    <PressableOpacity
      onPress={() => onPress(variantId, customizationSessionId)}
      accessibilityLabel={`${t('general.delete')}: ${name ?? ''}`}
      testID={Device.selectOnlyIOS(testID.cart.trash)}
    >
      <Center w={44} h={44} testID={Device.selectOnlyAndroid(testID.cart.trash)}>
        <Svg name="trash" />
      </Center>
    </PressableOpacity>
  );
}
