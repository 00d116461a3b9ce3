/*
 * Draws the head of the trending screen: title, back arrow, sharing and the shop's description of
 * the chart. `useChart` follows the provider's state, so the text and the shared link change with
 * the chosen tab and group.
 */
import { gqlClient, useTrendingQuery } from 'core-api';
import { useSafeGoBack, useTranslation } from 'core-hooks';
import { ABox, Box, Sharing, Skeleton, Text, TopNavigation } from 'core-ui';
import { LinearTransition } from 'react-native-reanimated';

import { getPath, getPlaceSlug } from './slugs';
import { useTrendingState } from './TrendingProvider';

/** What the shop says about the chart on the screen. The last one's words stay until the next arrive. */
function useChart() {
  const { groupSlug, placeSlug } = useTrendingState();
  const { data, isPending } = useTrendingQuery(
    gqlClient,
    { groupSlug, placeSlug },
    { placeholderData: (last) => last, select: ({ products }) => products?.trending },
  );
  // Falls back to the first place when the slug matches none, so that there is still something to
  // share: with places a and b, slug b gives b and slug c gives a.
  const place = data?.places?.find((link) => getPlaceSlug(getPath(link)) === placeSlug) ?? data?.places?.[0];
  // `isPending` is true only before the first answer, as the words that are kept count as data
  // afterwards.
  return { description: data?.description, place, isPending };
}

export function Header() {
  const { t } = useTranslation();
  const { description, place, isPending } = useChart();
  return (
    <Box bg="primary.base">
      <TopNavigation
        transparent
        title={
          <Text fontWeight="heavy" color="singletons.white" numberOfLines={1} accessibilityRole="header">
            {t('general.trending')}
          </Text>
        }
        accessoryLeft={<TopNavigation.BackArrow color="singletons.white" onPress={useSafeGoBack()} />}
        accessoryRight={<Sharing title={place?.title ?? undefined} url={place?.url} color="singletons.white" />}
      />
      <ABox px="s24" pb="s8" layout={LinearTransition.springify()}>
        {isPending ? (
          <Skeleton wide h={22} />
        ) : (
          <Text color="singletons.white" textAlign="center">
            {description}
          </Text>
        )}
      </ABox>
    </Box>
  );
}
