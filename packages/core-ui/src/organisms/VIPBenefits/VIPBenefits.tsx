import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';

/** What members of the highest level get. */
export const vipBenefits = [
  { icon: 'benefit-car', title: 'general.benefit.freeShipping' },
  { icon: 'benefit-gift', title: 'general.benefit.present' },
  // Only the main brand gives its limited releases away by lot.
  ...(Config.IS_TROVANA ? [{ icon: 'benefit-sneaker', title: 'general.benefit.raffle' } as const] : []),
] as const;

/** They stand side by side. */
export function VIPBenefits() {
  const { t } = useTranslation();
  return (
    <Row wide justify="center">
      {vipBenefits.map(({ icon, title }) => (
        <Box key={icon} flex={1} align="center" px="s4">
          <Svg name={icon} size="s22" color="singletons.vipGreen" />
          <Text fontSize="2xs" color="singletons.vipGreen" textAlign="center">
            {t(title)}
          </Text>
        </Box>
      ))}
    </Row>
  );
}
