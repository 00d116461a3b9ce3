import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';

const BENEFITS = [
  { icon: 'benefit-car', label: 'general.benefit.freeShipping' },
  { icon: 'benefit-gift', label: 'general.benefit.present' },
  // Only the main brand gives its limited releases away by lot.
  ...(Config.IS_TROVANA ? [{ icon: 'benefit-sneaker', label: 'general.benefit.raffle' } as const] : []),
] as const;

/** What members of the highest level get, side by side. */
export function VIPBenefits() {
  const { t } = useTranslation();
  return (
    <Row wide justify="center">
      {BENEFITS.map(({ icon, label }) => (
        <Box key={icon} flex={1} align="center" px="s4">
          <Svg name={icon} size="s22" color="singletons.vipGreen" />
          <Text fontSize="2xs" color="singletons.vipGreen" textAlign="center">
            {t(label)}
          </Text>
        </Box>
      ))}
    </Row>
  );
}
