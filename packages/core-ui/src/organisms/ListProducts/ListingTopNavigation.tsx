import { useSafeGoBack, useTranslation } from 'core-hooks';
import { useBottomTabStore } from 'core-stores';
import { Device } from 'core-theme';

import { Box } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import { Sharing } from '../Sharing';
import { TopNavigation } from '../TopNavigation';

interface Props {
  isLoading: boolean;
  total: number;
  title?: string | null;
  /** The listing's page on the web, for sharing. */
  url?: string | null;
}

const TitleSkeleton = () => (
  <Skeleton>
    <Box w="s144" h="s12" />
  </Skeleton>
);

const SubtitleSkeleton = () => (
  <Skeleton>
    <Box w="s60" h="s8" mt="s4" />
  </Skeleton>
);

/** The bar over a list that knows how much it holds. */
export function ListingTopNavigation({ isLoading, total, title, url }: Props) {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  const leave = () => {
    // A list that scrolls may have hidden the tabs.
    useBottomTabStore.getState().setVisibility('visible');
    return goBack();
  };
  const placeholders = Device.isApple ? { title: <TitleSkeleton />, subtitle: <SubtitleSkeleton /> } : {};
  const texts = { title: title ?? undefined, subtitle: `${total} ${t('general.items')}` };
  return (
    <TopNavigation
      {...(isLoading ? placeholders : texts)}
      titleFontSize="sm"
      subtitleFontSize="3xs"
      restrictTitleWidth
      accessoryLeft={<TopNavigation.BackArrow onPress={leave} />}
      accessoryRight={title ? <Sharing url={url} title={title} /> : null}
    />
  );
}
