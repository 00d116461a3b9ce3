import { useIsFocused } from '@react-navigation/native';
import { prefetch, useConfigurationQuery } from 'core-api';
import { goFlow, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { analyticsScreensMap } from 'core-services';
import { duration } from 'core-theme';
import { ABox, NotificationsPermissions as PermissionPage, useNotificationsAnswer } from 'core-ui';
import { atMost } from 'core-utils';
import { FadeIn } from 'react-native-reanimated';

import { Leaving } from '../Leaving';

const PATIENCE = 2000;

/** It tells whether there is a newer version of the app, which the next screens ask for. */
const prefetchConfiguration = () => atMost(PATIENCE, prefetch(useConfigurationQuery));

export function NotificationsPermissions() {
  const isFocused = useIsFocused();
  const navigation = useAppNavigation();
  const answer = useNotificationsAnswer({
    location: analyticsScreensMap[Routes.NOTIFICATIONS]?.screenType ?? null,
    prepareEnd: prefetchConfiguration,
    onEnd: () => goFlow(navigation, Routes.ENTRANCE, { name: Routes.WELCOME_CLUB }),
  });
  return (
    <Leaving isShown={isFocused} flex={1}>
      {/* Coming back from the club, it would cover that step's drawing at a stroke. */}
      <ABox flex={1} entering={FadeIn.duration(duration.d250)}>
        <PermissionPage {...answer} />
      </ABox>
    </Leaving>
  );
}
