import { useTranslation } from 'core-hooks';
import { formatCurrency } from 'core-utils';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';

interface Props {
  name: string;
  description?: string | null;
  amount?: number | null;
  currency?: string | null;
  code: string;
  isLoading?: boolean;
  onPressRemoved: (code: string) => void;
}

/** A voucher that the cart carries, and the way to take it off. */
export function VoucherCard({ name, description, amount, currency, code, isLoading = false, onPressRemoved }: Props) {
  const { t } = useTranslation();
  return (
    <Row align="center" pl="s16" borderWidth="s1" borderColor="primary.base" borderRadius="r8">
      <Box flex={1} py="s12" gap="s2">
        <Text fontSize="2xs" fontWeight="heavy" m={0}>
          {name}
        </Text>
        {description ? (
          <Text fontSize="2xs" color="textBody" m={0}>
            {`(${description})`}
          </Text>
        ) : null}
      </Box>
      {amount && currency ? (
        <Text fontSize="xs" fontWeight="heavy" m={0}>
          {`−${formatCurrency(amount, currency)}`}
        </Text>
      ) : null}
      <Center w={44} h={44}>
        {isLoading ? (
          <ActivityIndicator />
        ) : (
          <PressableOpacity
            onPress={() => onPressRemoved(code)}
            accessibilityLabel={`${t('general.delete')}: ${name}`}
            p="s16"
          >
            <Svg name="close" size="s12" color="textBody" />
          </PressableOpacity>
        )}
      </Center>
    </Row>
  );
}
