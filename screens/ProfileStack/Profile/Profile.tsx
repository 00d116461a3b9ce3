import { useTranslation } from 'core-hooks';
import { Box, HeaderLargeTitle } from 'core-ui';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { ProfileSectionList } from './ProfileSectionList';

/** The shopper's own tab: who they are, what the shop should know of them, and the ways to everything else. */
export function Profile() {
  const { t } = useTranslation();
  const translateY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler((event) => translateY.set(event.contentOffset.y));
  return (
    <Box flex={1} bg="backgroundLight">
      <ProfileSectionList onScroll={onScroll} translateY={translateY} />
      <HeaderLargeTitle title={t('bottomTab.profile')} translateY={translateY} />
    </Box>
  );
}
