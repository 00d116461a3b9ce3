import { useTranslation } from 'core-hooks';
import type { Color } from 'core-theme';
import { dayjs, formatCurrency } from 'core-utils';
import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { getStateColor } from '../OrderStepper/constants';

interface Props {
  /** In the words of the shop. */
  state?: string | null;
  type?: string | null;
  createdAt?: string | null;
  amount?: number | null;
  currency?: string | null;
  id?: string | null;
  hideState?: boolean;
}

const Entry = ({ label, color, children }: { label: string; color?: Color; children?: ReactNode }) => (
  <Row gap="s4" align="center">
    {/* The longest label is Greek. */}
    <Text w={108} m={0}>
      {label}
    </Text>
    <Text flexShrink={1} m={0} color={color}>
      {children}
    </Text>
  </Row>
);

/** What an order is known by: when, how much, how far, and its number. */
export function OrderState({ state, type, createdAt, amount, currency, id, hideState = false }: Props) {
  const { t } = useTranslation();
  return (
    <Box gap="s4" pb="s16">
      <Entry label={t('general.ordered')}>{createdAt ? dayjs(createdAt).format('L') : null}</Entry>
      <Entry label={t('general.price')}>{currency ? formatCurrency(amount, currency) : null}</Entry>
      {!hideState && (
        <Entry label={t('general.state')} color={getStateColor(type)}>
          {state}
        </Entry>
      )}
      <Entry label={t('general.order')}>{id}</Entry>
    </Box>
  );
}
