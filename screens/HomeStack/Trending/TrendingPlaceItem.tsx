/*
 * Draws one row of the trending chart: the picture with its position, the title, the colorway and
 * the movement. A press follows the product's deeplink inside the app, and the movement is left to
 * `TrendingPlaceItemStreak`.
 */
import { useLinkTo } from '@react-navigation/native';
import type { TrendingProductDataFragment } from 'core-api';
import { Box, Center, Image, PressableOpacity, Row, Text } from 'core-ui';
import { Logger, pickImageByPixelRatio } from 'core-utils';

import { TrendingPlaceItemStreak } from './TrendingPlaceItemStreak';

export function TrendingPlaceItem({
  title,
  colorway,
  image,
  position,
  link,
  streakDays,
  previousPosition,
}: TrendingProductDataFragment) {
  const linkTo = useLinkTo();
  // Serves as the source and as the recycling key, so that a row reused by the list does not keep
  // showing the picture of the product before.
  const picture = pickImageByPixelRatio(image);
  const open = () => {
    const path = link?.deeplink?.link;
    // `linkTo` wants a path that starts with a slash, which is put in front here: `a/b` becomes
    // `/a/b`. Without a link the press only sends a message to the log.
    if (typeof path === 'string') linkTo(`/${path}`);
    else Logger.sentry.captureMessage('TrendingPlaceItem: deeplink is not a string');
  };
  return (
    <PressableOpacity opacityStrength="high" onPress={open}>
      <Row bg="background" px="s16" py="s12" gap="s16" align="center">
        <Box w={72} h={72} bg="backgroundLight">
          <Image source={picture} recyclingKey={picture} width={72} height={72} />
          <Center absolute top={0} left={0} w="s20" h="s20" bg="primary.base">
            <Text fontSize="3xs" fontWeight="heavy" color="singletons.white" m={0}>
              {position}
            </Text>
          </Center>
        </Box>
        <Box flex={1}>
          <Text fontWeight="heavy" numberOfLines={2}>
            {title}
          </Text>
          <Text fontSize="2xs" color="textBody">
            {colorway}
          </Text>
        </Box>
        <Center w="s40">
          <TrendingPlaceItemStreak streakDays={streakDays} previousPosition={previousPosition} />
        </Center>
      </Row>
    </PressableOpacity>
  );
}
