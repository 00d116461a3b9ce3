/*
 * Draws the club screen: a list of sections, with a header bar over it. The hook's sections reach
 * the list once the loyalty query has loaded, and the list picks a component for an item by its
 * `type`. A single shared value connects scrolling and titles: the list's handler writes the
 * offset to it, and both the large title inside the list and the header bar receive it.
 */
import { Config } from 'core-config';
import { useBottomTabHeight, useSafeGoBack, useTranslation } from 'core-hooks';
import { headingCase, spacing } from 'core-theme';
import { Box, CustomersOnly, HeaderLargeTitle, Loaded, Skeleton, Svg, Text, TopNavigation } from 'core-ui';
import type { ComponentType } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import Animated, { type SharedValue, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { ClubSectionListBannerItem } from './ClubSectionListBannerItem';
import { ClubSectionListBenefitItem } from './ClubSectionListBenefitItem';
import { ClubSectionListVIPItem } from './ClubSectionListVIPItem';
import { type ClubItem, type ClubSection, useClubListData } from './useClubListData';

type ListProps = SectionListProps<ClubItem, ClubSection>;
/**
 * A handler from `useAnimatedScrollHandler` needs an animated component. The cast fixes the
 * generic list to the club's own item and section types, so that `renderItem` can tell the items
 * apart by `type`.
 */
const AnimatedSectionList = Animated.createAnimatedComponent(SectionList as ComponentType<ListProps>);

/**
 * The banner's section has no title and so gets no header.
 */
function ClubSectionListSectionHeader({ title }: Pick<ClubSection, 'title'>) {
  const { t } = useTranslation();
  return title ? (
    <Text
      fontSize="2xs"
      fontWeight="medium"
      textTransform={headingCase}
      accessibilityRole="header"
      m={0}
      px="s12"
      pt="s24"
      pb="s8"
    >
      {t(title)}
    </Text>
  ) : null;
}

interface Props {
  data: ClubSection[];
  translateY: SharedValue<number>;
  onScroll: ListProps['onScroll'];
}

/**
 * Keys are positions within a section, so a row's state, such as its open sheet, belongs to its
 * place in the section.
 */
function ClubSectionList({ data, translateY, onScroll }: Props) {
  const { t } = useTranslation();
  const { height } = useBottomTabHeight();
  return (
    <AnimatedSectionList
      sections={data}
      keyExtractor={(_, index) => String(index)}
      renderSectionHeader={({ section: { title } }) => <ClubSectionListSectionHeader title={title} />}
      renderItem={({ item, index, section }) => {
        if (item.type === 'banner') return <ClubSectionListBannerItem />;
        // Counted within the section, not the whole list: of three benefits, index 0 is the first
        // and index 2 the last.
        const place = { isFirst: index === 0, isLast: index === section.data.length - 1 };
        return item.type === 'vip' ? (
          <ClubSectionListVIPItem {...item} {...place} />
        ) : (
          <ClubSectionListBenefitItem {...item} {...place} />
        );
      }}
      ListHeaderComponent={
        <Box pb="s16">
          <HeaderLargeTitle.Title
            center
            translateY={translateY}
            title={Config.IS_TROVANA ? <Svg name="trovana-club" size="s10" /> : t('general.lumisse.fam')}
          />
        </Box>
      }
      onScroll={onScroll}
      scrollEventThrottle={16}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ marginBottom: height }}
      contentContainerStyle={{ paddingHorizontal: spacing.s16, paddingBottom: spacing.s48 }}
    />
  );
}

const skeleton = (
  <Box px="s16" pt={120} gap="s24">
    <Skeleton type="dark" borderRadius="rb8" wide h={160} />
    <Skeleton type="dark" borderRadius="rb8" wide h={220} />
  </Box>
);

/** What the club brings its members, and how far its highest level is. */
export function Club() {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  const { data, query } = useClubListData();
  const translateY = useSharedValue(0);
  // The handler is a worklet on the UI thread, so the offset is passed on without a React render
  // for each scroll event.
  const onScroll = useAnimatedScrollHandler((event) => translateY.set(event.contentOffset.y));
  return (
    <Box flex={1} bg="backgroundLight">
      <CustomersOnly source="user_profile">
        <Loaded query={query} skeleton={skeleton}>
          {() => <ClubSectionList data={data} translateY={translateY} onScroll={onScroll} />}
        </Loaded>
      </CustomersOnly>
      <HeaderLargeTitle
        translateY={translateY}
        title={Config.IS_TROVANA ? <Svg name="trovana-club" size="s4" /> : t('general.lumisse.fam')}
        accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />}
      />
    </Box>
  );
}
