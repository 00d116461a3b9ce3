import type { OrderListItemDataFragment } from 'core-api';
import { useTranslation, useUnchanged } from 'core-hooks';
import { hasPickupEnded, usePersonalPickupsStore } from 'core-stores';
import { Device } from 'core-theme';
import { Box, Carousel } from 'core-ui';
import { useWindowDimensions } from 'react-native';
import { interpolate } from 'react-native-reanimated';

import { PersonalPickupsItem } from './PersonalPickupsItem';
import { Section } from './Section';

const CARD_WIDTH = Device.widthPercentage(74);
const HEIGHT = 124;

export function PersonalPickups({ data }: { data: readonly OrderListItemDataFragment[] }) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const pickups = usePersonalPickupsStore.use.pickups();
  // The records change every second while one counts down: the cards stay.
  const orders = useUnchanged(data.filter(({ id }) => !hasPickupEnded(pickups.get(id ?? '')?.status)));
  const hasMany = orders.length > 1;
  const centre = (width - CARD_WIDTH) / 2;

  const place = (position: number) => {
    'worklet';
    const left = centre - CARD_WIDTH - 16;
    const right = centre + CARD_WIDTH + 8;
    return {
      transform: [
        { translateX: interpolate(position, [-1, 0, 1], [left, centre, right]) },
        { scale: interpolate(position, [-1, 0, 1], [0.9, 1, 0.9], 'clamp') },
      ],
    };
  };

  if (orders.length === 0) return null;
  return (
    <Section title={t('screens.home.personalPickup.title')}>
      <Carousel
        // Other orders begin at the first card again.
        key={orders.map(({ id }) => id).join()}
        data={orders}
        itemSize={width}
        loop={hasMany}
        scrollEnabled={hasMany}
        snapMode="page"
        overscrollEnabled={false}
        animation={{ type: 'timing', duration: 100 }}
        style={{ width, height: HEIGHT, overflow: 'visible' }}
        onConfigurePanGesture={(gesture) => {
          gesture.activeOffsetX([-20, 20]).failOffsetY([-20, 20]);
          gesture.config.touchAction = 'pan-y';
        }}
        itemAnimation={place}
        renderItem={({ item }) => (
          <Box w={CARD_WIDTH} h={HEIGHT}>
            <PersonalPickupsItem {...item} />
          </Box>
        )}
      />
    </Section>
  );
}
