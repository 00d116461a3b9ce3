import { useAnnouncement, useSafeGoBack, useTranslation } from 'core-hooks';
import { useBottomTabStore } from 'core-stores';
import { Device } from 'core-theme';
import type { ReactElement } from 'react';

import { Later } from '../../atoms/Later';
import { Skeleton } from '../../atoms/Skeleton';
import { Sharing } from '../Sharing';
import { TopNavigation } from '../TopNavigation';

interface Props {
  isLoading: boolean;
  /** Nobody knows it after a failure. */
  total?: number;
  title?: string | null;
  /** The listing's page on the web, for sharing. */
  url?: string | null;
  /** It doesn't wait for an answer. */
  isTitleFixed?: boolean;
}

const TitleSkeleton = () => <Skeleton w="s144" h="s12" />;
const SubtitleSkeleton = () => <Skeleton w="s60" h="s8" mt="s4" />;

/** The bar over a list that knows how much it holds. */
export function ListingTopNavigation({ isLoading, total, title, url, isTitleFixed = false }: Props) {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  const leave = () => {
    // A list that scrolls may have hidden the tabs.
    useBottomTabStore.getState().setVisibility('visible');
    return goBack();
  };
  const count = total === undefined ? undefined : `${total} ${t('general.items')}`;
  // A filter is chosen on another screen: its effect has to be heard there.
  useAnnouncement(!isLoading && title && count ? `${title}, ${count}` : null);
  const placeholder = (skeleton: ReactElement) => (Device.isApple ? skeleton : undefined);
  return (
    <TopNavigation
      title={isLoading && !isTitleFixed ? placeholder(<TitleSkeleton />) : (title ?? undefined)}
      subtitle={isLoading ? placeholder(<SubtitleSkeleton />) : count}
      titleFontSize="sm"
      subtitleFontSize="3xs"
      restrictTitleWidth
      accessoryLeft={<TopNavigation.BackArrow onPress={leave} />}
      accessoryRight={
        title ? (
          <Later>
            <Sharing url={url} title={title} />
          </Later>
        ) : null
      }
    />
  );
}
