import { useTranslation } from 'core-hooks';
import { Row, Text } from 'core-ui';
import { dayjs } from 'core-utils';
import type { ReactNode } from 'react';

const Heading = ({ children }: { children: ReactNode }) => (
  <Row bg="backgroundLight" px="s16" pt="s28" pb="s8">
    <Text fontWeight="heavy" textTransform="uppercase" accessibilityRole="header" m={0}>
      {children}
    </Text>
  </Row>
);

/** `title` is a month: "2026-03". */
export const SectionTitle = ({ title }: { title: string }) => <Heading>{dayjs(title).format('MMMM, YYYY')}</Heading>;

export function SectionTitleLast() {
  const { t } = useTranslation();
  return <Heading>{t('screens.orders.list.activeOrders')}</Heading>;
}
