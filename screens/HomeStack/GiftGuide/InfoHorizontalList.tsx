import type { UniqueSellingPropositionDataFragment } from 'core-api';
import { Device } from 'core-theme';
import { Box, Carousel, Center, Image, Text } from 'core-ui';
import { useWindowDimensions } from 'react-native';
import { interpolate } from 'react-native-reanimated';

const ITEM_WIDTH = Device.widthPercentage(60);
const HEIGHT = 124;

const InfoHorizontalListItem = ({ icon, title, description }: UniqueSellingPropositionDataFragment) => (
  <Center w={ITEM_WIDTH} h={HEIGHT}>
    {icon && <Image source={icon} width={22} height={22} contentFit="cover" />}
    <Text pt="s10" fontSize="sm" fontWeight="medium" textAlign="center">
      {title}
    </Text>
    <Text pt="s10" fontSize="xs" color="textBody" textAlign="center">
      {description}
    </Text>
  </Center>
);

interface Props {
  uniqueSellingProposition?: UniqueSellingPropositionDataFragment[] | null;
}

/** What the shop is good at. */
export function InfoHorizontalList({ uniqueSellingProposition: points }: Props) {
  const { width } = useWindowDimensions();
  if (!points?.length) return null;
  const centre = (width - ITEM_WIDTH) / 2;
  const place = (position: number) => {
    'worklet';
    return {
      transform: [
        {
          translateX: interpolate(position, [-1, 0, 1], [centre - ITEM_WIDTH - 32, centre, centre + ITEM_WIDTH + 16]),
        },
        { scale: interpolate(position, [-1, 0, 1], [0.9, 1, 0.9], 'clamp') },
      ],
    };
  };
  return (
    <Box wide bg="background" pt="s36">
      <Carousel
        data={points}
        itemSize={width}
        loop
        snapMode="page"
        overscrollEnabled={false}
        animation={{ type: 'timing', duration: 100 }}
        style={{ width, height: HEIGHT, overflow: 'visible' }}
        onConfigurePanGesture={(gesture) => {
          gesture.activeOffsetX([-20, 20]).failOffsetY([-20, 20]);
          gesture.config.touchAction = 'pan-y';
        }}
        itemAnimation={place}
        renderItem={({ item }) => <InfoHorizontalListItem {...item} />}
      />
    </Box>
  );
}
