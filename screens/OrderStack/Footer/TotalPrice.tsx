import { navigate, useAppNavigation, useTranslation } from 'core-hooks';
import { Routes } from 'core-routes';
import { PressableOpacity, Row, Svg, Text } from 'core-ui';
import { formatCurrency } from 'core-utils';

interface Props {
  amount?: number | null;
  currency?: string | null;
  /** The summary itself says what is in the order. */
  hideAction?: boolean;
}

/** What the order costs. A press shows what is in it. */
export function TotalPrice({ amount, currency, hideAction = false }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  return (
    <Row align="center" justify="space-between" gap="s16" py="s10" px="s16">
      <PressableOpacity
        opacityStrength="high"
        disabled={hideAction}
        onPress={() => navigate(navigation, Routes.CART_YOUR_ORDER)}
        hitSlop={10}
        flexShrink={1}
      >
        <Row align="center" gap="s8">
          {!hideAction && <Svg name="arrow-top" size="s16" />}
          <Text fontSize="xs" fontWeight="heavy" m={0} flexShrink={1}>
            {`${t('general.totalPrice')} `}
            <Text fontSize="2xs" fontWeight="heavy">{`(${t('general.includeVat')})`}</Text>
          </Text>
        </Row>
      </PressableOpacity>
      {amount && currency ? (
        <Text fontSize="md" fontWeight="heavy" m={0}>
          {formatCurrency(amount, currency)}
        </Text>
      ) : null}
    </Row>
  );
}
