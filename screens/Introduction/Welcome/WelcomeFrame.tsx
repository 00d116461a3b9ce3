import { useMount } from 'core-hooks';
import { Routes } from 'core-routes';
import { Firebase } from 'core-services';
import type { Color } from 'core-theme';
import { Box, useAvailableShops } from 'core-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Background } from '../Background';
import { Footer } from './Footer';
import { Introduction } from './Introduction';
import { Video } from './Video';

/** Stays mounted under the later steps, so the event is logged once each time that the introduction starts. */
export function WelcomeFrame({ bg }: { bg: Color }) {
  const { top } = useSafeAreaInsets();
  useMount(() => void Firebase.Analytics.logEvent('onboarding_start'));
  useAvailableShops(Routes.WELCOME);
  return (
    <Box flex={1} bg={bg}>
      <Box absolute inset={0} overflow="hidden">
        <Video />
        <Background />
      </Box>
      <Box flex={1} mt={top}>
        <Introduction>
          <Footer />
        </Introduction>
      </Box>
    </Box>
  );
}
