import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { AScrollView } from '../../atoms/AScrollView';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { HeaderScreenInfo } from '../HeaderScreenInfo';
import { TopNavigation } from '../TopNavigation';
import { HeaderLargeTitle } from './HeaderLargeTitle';

export default function Headers() {
  const translateY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => translateY.set(event.contentOffset.y));
  return (
    <Box m={-16} gap="s36">
      <Box h={300} bg="backgroundLight" overflow="hidden">
        <AScrollView onScroll={onScroll} scrollEventThrottle={16} testID="large-title-list">
          <Box px="s16">
            <HeaderLargeTitle.Title title="Profile" translateY={translateY} />
            {Array.from({ length: 20 }, (_, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
              <Text key={index}>A line of the list</Text>
            ))}
          </Box>
        </AScrollView>
        <HeaderLargeTitle title="Profile" translateY={translateY} accessoryLeft={<TopNavigation.BackArrow />} />
      </Box>
      <HeaderScreenInfo
        icon="phone"
        title="Verify your phone"
        subtitle="We have sent a code to +420 601 123 456. It is valid for ten minutes."
      />
    </Box>
  );
}
