import { useEffect, useState } from 'react';
import { useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { CardEditable } from '../../organisms/CardEditable';
import { CopyButton } from '../CopyButton';
import { InfoPanel } from '../InfoPanel';
import { LazyActivityIndicator } from '../LazyActivityIndicator';
import { LazyPaginator } from '../LazyPaginator';
import { LazySkeleton } from '../LazySkeleton';
import { ListItem } from '../ListItem';
import { MaybeLater } from '../MaybeLater';
import { OpeningHours } from '../OpeningHours';
import { Swipeable } from '../Swipeable';
import { TrvnLoading } from '../TrvnLoading';
import { Warning } from './Warning';

const press = () => undefined;
const actions = (
  [
    ['Share', 'share', 'inputBorder', 180],
    ['Rename', 'hand', 'status.warning', 150],
    ['Delete', 'trash', 'status.error', 60],
  ] as const
).map(([title, icon, color, from]) => ({
  id: title,
  title,
  color,
  icon: <Svg name={icon} size="s24" color="singletons.white" />,
  onPress: press,
  outputRange: [from, 0] as [number, number],
}));

export default function Notices() {
  const scrollX = useSharedValue(0);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    scrollX.set(withRepeat(withTiming(390 * 3, { duration: 4000 }), -1, true));
    const timer = setTimeout(() => setIsLoading(false), 800);
    return () => clearTimeout(timer);
  }, [scrollX]);
  return (
    <Box gap="s16">
      <Warning type="error" message="One of the products has sold out. It is no longer in your cart." />
      <Box bg="backgroundXLight">
        <Warning type="info" message="Cash on delivery costs 2 € more." />
      </Box>
      <Warning type="success" message="The voucher is in your cart." />
      <Warning type="warning" message="Delivery takes two days longer." />
      <OpeningHours
        data={[
          { day: 'Monday', time: '9:00 – 21:00' },
          { day: 'Saturday, Sunday', time: '10:00 – 20:00' },
        ]}
      />
      <CardEditable title="Size" subtitle="Choose your size" onPress={press} />
      <CardEditable title="Size" onPress={press}>
        <CardEditable.Title>EU 42.5</CardEditable.Title>
        <CardEditable.Title>UK 8.5</CardEditable.Title>
      </CardEditable>
      <Row gap="s8">
        <CopyButton code="WINTER20" />
        <CopyButton code="SOLE" color="secondary" />
        <Box bg="singletons.black">
          <CopyButton code="GIFT" color="tertiary" />
        </Box>
      </Row>
      <LazyPaginator length={4} scrollX={scrollX} />
      <Swipeable items={actions} resetAll={press}>
        <ListItem title="Swipe this wishlist to the left" onPress={press} testID="swipeable" />
      </Swipeable>
      <Row gap="s16" h={100}>
        <Center flex={1}>
          <TrvnLoading />
        </Center>
        <Center flex={1}>
          <Text>Loaded</Text>
          <LazyActivityIndicator isLoading={isLoading} />
        </Center>
        <Center flex={1}>
          <Text>Loaded</Text>
          <LazySkeleton isLoading={isLoading}>
            <ListItem.Skeleton height={76} />
          </LazySkeleton>
        </Center>
      </Row>
      <InfoPanel title="We have sent you a link" subtitle="Open it on this phone to set a new password." />
      <MaybeLater onPress={press} />
    </Box>
  );
}
