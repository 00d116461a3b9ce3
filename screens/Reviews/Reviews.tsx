import { FlashList } from '@shopify/flash-list';
import { useNextPage, useParams, useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { Loaded, Screen } from 'core-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ReviewsHeader } from './ReviewsHeader';
import { ReviewsItem } from './ReviewsItem';
import { ReviewsSkeletons } from './ReviewsSkeletons';
import { useReviews } from './useReviews';

/** What customers say about a product. */
export function Reviews() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { productId = '' } = useParams('Reviews');
  const { query, reviews, ...ratings } = useReviews(productId);
  const loadMore = useNextPage(query);

  const skeleton = (
    <>
      <ReviewsHeader {...ratings} isLoading />
      <ReviewsSkeletons count={10} />
    </>
  );
  const nextPage = {
    data: undefined,
    error: query.isFetchNextPageError ? query.error : null,
    isFetching: query.isFetchingNextPage,
    refetch: loadMore,
  };

  return (
    <Screen title={t('general.reviews')}>
      <Loaded query={query} skeleton={skeleton}>
        {() => (
          <FlashList
            data={reviews}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <ReviewsItem {...item} />}
            ListHeaderComponent={<ReviewsHeader {...ratings} isLoading={false} />}
            ListFooterComponent={
              query.hasNextPage ? (
                <Loaded query={nextPage} skeleton={<ReviewsSkeletons count={4} />} failure="button">
                  {() => null}
                </Loaded>
              ) : null
            }
            onEndReached={() => {
              if (!query.isFetchNextPageError) void loadMore();
            }}
            contentContainerStyle={{ paddingBottom: bottom + spacing.s16 }}
            showsVerticalScrollIndicator={false}
          />
        )}
      </Loaded>
    </Screen>
  );
}
