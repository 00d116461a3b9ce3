import { gqlClient, useMenuQuery } from 'core-api';
import { useBottomTabHeight, useDeepLinkNavigation, useSpinDelay, useStackShopping, useTranslation } from 'core-hooks';
import { useUserStore } from 'core-stores';
import { Device } from 'core-theme';
import {
  Accordion,
  Box,
  Center,
  InfoPanelError,
  Link,
  PressableOpacity,
  Screen,
  SearchBar,
  TabViewTabBar,
  TrvnLoading,
} from 'core-ui';
import type { ComponentProps, ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { findTab, GENDER_TABS, onIndexChange } from './genderTabs';
import { createSections } from './sections';

const FOR_GOOD = { gcTime: Number.POSITIVE_INFINITY, staleTime: Number.POSITIVE_INFINITY };
const SPIN = { delay: 50, minDuration: Device.isAndroid ? 400 : 150 };

/** Looks like the search's field. A press opens the search, whose own field takes its place. */
function Search() {
  const { t } = useTranslation();
  const { goSearch } = useStackShopping();
  return (
    <PressableOpacity onPress={() => goSearch()} accessibilityLabel={t('general.search')} px="s16" py="s10">
      <Box pointerEvents="none" aria-hidden importantForAccessibility="no-hide-descendants">
        <SearchBar isDisabled editable={false} />
      </Box>
    </PressableOpacity>
  );
}

function Tab({ items }: { items: ComponentProps<typeof Accordion>['items'] }) {
  const followLink = useDeepLinkNavigation('Shopping');
  return <Accordion items={items} onPressItem={(link) => followLink(link)()} />;
}

const LazyPlaceholder = () => (Device.isApple ? <Link.Skeletons length={5} /> : null);

function Middle({ children }: { children: ReactNode }) {
  const { height } = useBottomTabHeight();
  return (
    <Center flex={1} pb={height}>
      {children}
    </Center>
  );
}

function Menu() {
  const { width } = useWindowDimensions();
  const gender = useUserStore.use.gender();
  // The shop's menu stays the same while the app runs.
  const { data, error, isFetching, refetch } = useMenuQuery(gqlClient, undefined, FOR_GOOD);
  const isSpinning = useSpinDelay(isFetching, SPIN);
  const tabs = createSections(data?.menu);

  if (isSpinning) {
    return (
      <Middle>
        <TrvnLoading />
      </Middle>
    );
  }
  if (error || (data && tabs.length === 0)) {
    return (
      <Middle>
        <InfoPanelError error={error} onPress={() => void refetch()} />
      </Middle>
    );
  }
  if (!data) return null;
  return (
    <TabView
      navigationState={{
        index: findTab(gender),
        routes: GENDER_TABS.map((tab, index) => ({ ...tab, title: tabs[index]?.title })),
      }}
      onIndexChange={onIndexChange}
      renderTabBar={TabViewTabBar}
      renderScene={({ route }) => <Tab items={tabs[findTab(route.key)]?.sections} />}
      renderLazyPlaceholder={LazyPlaceholder}
      initialLayout={{ width }}
      swipeEnabled={Device.isApple}
      lazy
    />
  );
}

/** The catalogue's menu, and the way to the search. */
export function Shopping() {
  const { t } = useTranslation();
  return (
    <Screen title={t('general.search')} textAlign="left" exit={false}>
      <Search />
      <Menu />
    </Screen>
  );
}
