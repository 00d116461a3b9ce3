/*
 * Draws a coloured strip with a running title and a close button. The two are separate pressables
 * side by side, so closing does not trigger the action. The stripe keeps no state of its own:
 * `onClose` only tells the parent, which has to take the stripe away.
 */
import { byBrand, Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';

import { Box } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';
import { Marquee } from '../Marquee';

/** Also of whatever a stripe stands on. */
export const STRIPE_COLOR = byBrand({ trovana: 'primary.base', lumisse: 'status.error' });

interface Props {
  /**
   * Shown on one line within the marquee, and also given to screen readers as the label of the
   * pressable.
   */
  title: string;
  onPressAction: () => void;
  onClose: () => void;
}

/**
 * In end-to-end runs the marquee gets speed 0 instead of 0.8, so the title stands still.
 */
export function Stripe({ title, onPressAction, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <Row wide align="center" bg={STRIPE_COLOR} testID={testID.general.infoStripe.stripe}>
      <PressableOpacity flex={1} onPress={onPressAction} accessibilityLabel={title}>
        <Marquee spacing={spacing.s20} speed={Config.IS_E2E ? 0 : 0.8}>
          <Box py="s8">
            <Text fontSize="2xs" fontWeight="medium" color="singletons.white" m={0} numberOfLines={1}>
              {title}
            </Text>
          </Box>
        </Marquee>
      </PressableOpacity>
      <PressableOpacity
        opacityStrength="xHeight"
        onPress={onClose}
        // To the right it would make the page wider than the screen, and browsers move it aside.
        hitSlop={{ top: 12, bottom: 12, left: 12 }}
        accessibilityLabel={t('general.close')}
        testID={testID.general.infoStripe.close}
      >
        <Box px="s10" py="s10">
          <Svg name="close" color="singletons.white" size="s12" />
        </Box>
      </PressableOpacity>
    </Row>
  );
}
