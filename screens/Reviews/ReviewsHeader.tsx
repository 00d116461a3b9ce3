import { useTranslation } from 'core-hooks';
import { Box, Center, ChartHorizontalBars, Text, TrvnLoading } from 'core-ui';

import { RatingsTitle } from './RatingsTitle';

interface Props {
  total: number;
  rating: number;
  ratings: number[];
  isLoading: boolean;
}

export function ReviewsHeader({ total, rating, ratings, isLoading }: Props) {
  const { t } = useTranslation();
  return (
    <Box px="s16" pt="s24" pb="s16" gap="s16">
      {isLoading ? (
        <Center h={140}>
          <TrvnLoading />
        </Center>
      ) : (
        <>
          <RatingsTitle title={t('general.countOfRatings')} total={total} rating={rating} />
          <ChartHorizontalBars data={ratings} total={total} />
        </>
      )}
      <Text fontSize="2xs" color="textBody" textAlign="center" m={0}>
        {t('screens.reviews.title')}
      </Text>
    </Box>
  );
}
