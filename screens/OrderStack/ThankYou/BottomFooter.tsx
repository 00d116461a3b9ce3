import { useStackCart, useTranslation } from 'core-hooks';
import { Haptics } from 'core-services';
import { ABox, Box, Button, Divider, Footer, testID } from 'core-ui';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useSlideAway } from './useSlideAway';

/** The way on from the confirmation. */
export function BottomFooter({ translateY }: { translateY: SharedValue<number> }) {
  const { t } = useTranslation();
  const { goHome } = useStackCart();
  const slideAway = useSlideAway(translateY);
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] }));
  return (
    <ABox absolute bottom={0} wide style={place}>
      <Footer size="small">
        <Divider />
        <Box px="s16" py="s12">
          <Button
            testID={testID.general.continue}
            onPress={async () => {
              await Haptics.impactFeedbackLight();
              slideAway(goHome);
            }}
          >
            {t('screens.cart.footer.continue')}
          </Button>
        </Box>
      </Footer>
    </ABox>
  );
}
