import { Box } from 'core-ui';
import { useSharedValue } from 'react-native-reanimated';

import { BottomFooter } from './BottomFooter';
import { Order } from './Order';
import { TopHeader } from './TopHeader';
import { FOOTER_AWAY } from './useSlideAway';
import { useThankYou } from './useThankYou';

/** The confirmation of an order that was placed in the app. */
export function ThankYou() {
  const confirmation = useThankYou();
  const translateY = useSharedValue(0);
  const translateFooter = useSharedValue(FOOTER_AWAY);
  return (
    <Box flex={1} bg="background">
      <TopHeader translateY={translateY} translateYFooter={translateFooter} />
      <Order {...confirmation} translateY={translateY} translateFooter={translateFooter} />
      <BottomFooter translateY={translateFooter} />
    </Box>
  );
}
