import { useTranslation } from 'core-hooks';
import { ABox, Text } from 'core-ui';
import { FadeIn, FadeOut } from 'react-native-reanimated';

export function PickupPointsListEmpty() {
  const { t } = useTranslation();
  return (
    <ABox p="s32" align="center" entering={FadeIn.delay(400)} exiting={FadeOut}>
      <Text textAlign="center">{t('screens.cart.pickPoint.empty')}</Text>
    </ABox>
  );
}
