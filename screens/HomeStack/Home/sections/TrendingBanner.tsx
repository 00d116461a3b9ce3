import { useLinkTo } from '@react-navigation/native';
import { radii } from 'core-theme';
import { Box, Center, Image, PressableOpacity, Text } from 'core-ui';
import { isString, Logger } from 'core-utils';
import { StyleSheet } from 'react-native';

import type { TrendingCampaign } from '../sectionBuilder';

export function TrendingBanner({ data }: { data: TrendingCampaign }) {
  const linkTo = useLinkTo();
  const path = data.link?.deeplink?.link;
  const press = () => {
    if (isString(path)) linkTo(`/${path}`);
    else Logger.sentry.captureMessage('TrendingBanner: deeplink is not a string');
  };
  return (
    <Box px="s16" pt="s36">
      <PressableOpacity opacityStrength="low" onPress={press}>
        <Box h={200} bg="primary.base" borderRadius="r8" overflow="hidden">
          {isString(data.image) ? (
            <Image
              source={data.image}
              recyclingKey={data.image}
              cachePolicy="memory-disk"
              borderRadius={radii.r8}
              style={StyleSheet.absoluteFill}
            />
          ) : null}
          <Center flex={1} px="s24" gap="s4" bg="singletons.black:o40">
            <Text fontSize="md" fontWeight="heavy" color="singletons.white" textAlign="center" numberOfLines={2} m={0}>
              {data.title}
            </Text>
            <Text fontSize="xs" color="singletons.white" textAlign="center" numberOfLines={3} m={0}>
              {data.description}
            </Text>
          </Center>
        </Box>
      </PressableOpacity>
    </Box>
  );
}
