/*
 * Puts the header over whatever the charts have come to: the skeleton, the panel for an error or
 * no places, or the tabs. `useTabView` supplies the state, and the header stays through all of
 * them because it is drawn outside `drawCharts`.
 */
import { Device } from 'core-theme';
import { Box, Center, InfoPanelError, StatusBar } from 'core-ui';
import { TabView } from 'react-native-tab-view';

import { Header } from './Header';
import { TabViewTabBar } from './TabViewTabBar';
import { TrendingSkeleton } from './TrendingSkeleton';
import { useTabView } from './useTabView';

export function TrendingView() {
  const { routes, index, groups, isLoading, isFetching, error, refetch, renderScene, onIndexChange } = useTabView();

  const drawCharts = () => {
    if (isLoading) return <TrendingSkeleton />;
    if (error || routes.length === 0) {
      // `error` is null when the shop merely names no places, and spreading null adds nothing, so
      // the panel then comes without a retry.
      const retry = error && { error, onPress: () => void refetch(), isLoading: isFetching };
      return (
        <Center flex={1}>
          <InfoPanelError type="empty-listing" {...retry} />
        </Center>
      );
    }
    return (
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={onIndexChange}
        renderScene={renderScene}
        renderTabBar={(props) => <TabViewTabBar {...props} groups={groups} />}
        animationEnabled={false}
        swipeEnabled={Device.isApple}
        lazy
      />
    );
  };

  return (
    <Box flex={1} bg="background">
      <StatusBar isDarkAtTop />
      <Header />
      {drawCharts()}
    </Box>
  );
}
