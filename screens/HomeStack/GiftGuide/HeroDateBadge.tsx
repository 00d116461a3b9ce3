import { useTranslation } from 'core-hooks';
import { Center, Row, Svg, Text } from 'core-ui';
import { dayjs, daysUntil } from 'core-utils';
import { getPluralKey } from 'locales';

export function HeroDateBadge({ date }: { date: string }) {
  const { t } = useTranslation();
  const day = dayjs(date);
  if (!day.isValid()) return null;
  const count = daysUntil(date);
  const days = t(`screens.giftGuide.days_${getPluralKey(count)}`, { count });
  return (
    <Center wide>
      <Row bg="singletons.white" borderRadius="r50" px="s16" py="s8" gap="s8" align="center">
        <Svg name="calendar" color="singletons.green" />
        <Text fontSize="3xs" fontWeight="medium" color="singletons.green" m={0}>
          {`${day.format('L')} • ${days}`}
        </Text>
      </Row>
    </Center>
  );
}
