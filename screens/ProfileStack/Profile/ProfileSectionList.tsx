import { useScrollToTop } from '@react-navigation/native';
import { useBottomTabHeight, useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { HeaderLargeTitle } from 'core-ui';
import { type ComponentType, useRef } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';

import { ProfileSectionListSectionItemClub } from './items/ProfileSectionListSectionItemClub';
import { ProfileSectionListSectionItemDeleteAccount } from './items/ProfileSectionListSectionItemDeleteAccount';
import { ProfileSectionListSectionItemGender } from './items/ProfileSectionListSectionItemGender';
import { ProfileSectionListSectionItemLogout } from './items/ProfileSectionListSectionItemLogout';
import { ProfileSectionListSectionItemPrivacyPolicy } from './items/ProfileSectionListSectionItemPrivacyPolicy';
import { ProfileSectionListSectionItemSelectCountry } from './items/ProfileSectionListSectionItemSelectCountry';
import { ProfileSectionListSectionItemUser } from './items/ProfileSectionListSectionItemUser';
import { ProfileSectionListSectionItemVersion } from './items/ProfileSectionListSectionItemVersion';
import { ProfileSectionListEmptyComponent } from './ProfileSectionListEmptyComponent';
import { ProfileSectionListSectionHeader } from './ProfileSectionListSectionHeader';
import { ProfileSectionListSectionItem } from './ProfileSectionListSectionItem';
import { type ProfileItem, type ProfileItemType, type ProfileSection, useLinksData } from './useLinksData';

const AnimatedSectionList = Animated.createAnimatedComponent(
  SectionList as ComponentType<SectionListProps<ProfileItem, ProfileSection>>,
);

/** The rows that the app brings itself. All others come from the shop's menu. */
const OWN_ITEMS: Record<Exclude<ProfileItemType, 'general'>, ComponentType> = {
  user: ProfileSectionListSectionItemUser,
  club: ProfileSectionListSectionItemClub,
  selectCountry: ProfileSectionListSectionItemSelectCountry,
  gender: ProfileSectionListSectionItemGender,
  privacyPolicy: ProfileSectionListSectionItemPrivacyPolicy,
  logout: ProfileSectionListSectionItemLogout,
  deleteAccount: ProfileSectionListSectionItemDeleteAccount,
};

interface Props {
  onScroll: SectionListProps<ProfileItem, ProfileSection>['onScroll'];
  translateY: SharedValue<number>;
}

export function ProfileSectionList({ onScroll, translateY }: Props) {
  const { t } = useTranslation();
  const list = useRef<SectionList<ProfileItem, ProfileSection>>(null);
  const { height: marginBottom } = useBottomTabHeight();
  const { data, error, isLoading, isFetching, refetch } = useLinksData();
  useScrollToTop(list as never);

  return (
    <AnimatedSectionList
      ref={list as never}
      sections={data}
      keyExtractor={(_, index) => String(index)}
      renderSectionHeader={({ section }) => <ProfileSectionListSectionHeader title={section.title} />}
      renderItem={({ item, index, section }) => {
        if (item.type === 'general') {
          const isLast = index === section.data.length - 1;
          return <ProfileSectionListSectionItem {...item} isFirst={index === 0} isLast={isLast} />;
        }
        const OwnItem = OWN_ITEMS[item.type];
        return <OwnItem />;
      }}
      ListHeaderComponent={<HeaderLargeTitle.Title title={t('bottomTab.profile')} translateY={translateY} />}
      ListEmptyComponent={
        <ProfileSectionListEmptyComponent
          error={error}
          isLoading={isLoading}
          isFetching={isFetching}
          refetchOnError={refetch}
        />
      }
      ListFooterComponent={<ProfileSectionListSectionItemVersion isLoading={isLoading} />}
      onScroll={onScroll}
      scrollEventThrottle={16}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={20}
      removeClippedSubviews={false}
      style={{ marginBottom }}
      contentContainerStyle={{ paddingHorizontal: spacing.s16, paddingBottom: spacing.s84 }}
    />
  );
}
