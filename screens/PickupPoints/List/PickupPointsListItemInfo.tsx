import type { MoneyDataFragment, PickupPointDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { ABox, Box, OpeningHours, Row, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';
import { FadeIn } from 'react-native-reanimated';

interface DeliveryProps {
  deliveryDate?: string | null;
  priceMoney?: MoneyDataFragment | null;
}

function Delivery({ deliveryDate, priceMoney }: DeliveryProps) {
  const { t } = useTranslation();
  const price =
    priceMoney?.amount === 0 ? t('general.freeOfCharge') : formatCurrency(priceMoney?.amount, priceMoney?.currency);
  return (
    <Box gap="s8">
      <Row>
        <Text w="30%" m={0}>
          {t('general.delivery')}
        </Text>
        <Text flex={1} m={0}>
          {deliveryDate}
        </Text>
      </Row>
      <Row>
        <Text w="30%" m={0}>
          {t('general.price')}
        </Text>
        <Text flex={1} fontWeight="heavy" m={0}>
          {price}
        </Text>
      </Row>
    </Box>
  );
}

interface Props extends DeliveryProps, Pick<PickupPointDataFragment, 'openingHours'> {}

/** What a chosen point shows below its name. */
export const PickupPointsListItemInfo = ({ openingHours, ...delivery }: Props) => (
  <ABox pl={66} pr="s16" pb="s20" gap="s16" entering={FadeIn}>
    <Delivery {...delivery} />
    <OpeningHours data={openingHours} />
  </ABox>
);
