import { useTranslation } from 'core-hooks';
import { Center, Row, Svg, Text } from 'core-ui';
import { dayjs, daysUntil } from 'core-utils';
import { getPluralKey } from 'locales';
import { useSyncExternalStore } from 'react';

/** So often that the count is right at once when the shopper comes back to the app the next day. */
const LOOK = 1000;

function watchClock(look: () => void) {
  const timer = setInterval(look, LOOK);
  return () => clearInterval(timer);
}

export function HeroDateBadge({ date }: { date: string }) {
  const { t } = useTranslation();
  const count = useSyncExternalStore(watchClock, () => daysUntil(date));
  const day = dayjs(date);
  if (!day.isValid()) return null;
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
