import { Gender, gqlClient, type OutfitsByTrovanaQuery, sizeKindToGender, useOutfitsByTrovanaQuery } from 'core-api';
import { usePrefetchOutfitDetail, useStackHome, useTranslation } from 'core-hooks';
import { useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { keyByProject } from 'locales';

import { Box } from '../../atoms/Box';
import { Loaded } from '../../molecules/Loaded';
import { SectionTitle } from '../../molecules/SectionTitle';
import { OutfitCarouselSkeleton } from './OutfitCarouselSkeleton';
import { OutfitStrip } from './OutfitStrip';

const getOutfits = (answer: OutfitsByTrovanaQuery) => answer.outfits?.showcases?.byTrovana?.outfits ?? [];

const getShownOutfits = (answer: OutfitsByTrovanaQuery) =>
  getOutfits(answer).flatMap(({ id, image }) => (id && image ? [{ id, uri: image }] : []));

function useOutfits() {
  const gender = useUserStore.use.gender();
  const prefetchDetails = usePrefetchOutfitDetail();
  return useOutfitsByTrovanaQuery(
    gqlClient,
    { gender: gender ? sizeKindToGender[gender] : Gender.Undisclosed },
    {
      select: getShownOutfits,
      onSuccess: (answer) => {
        const ids = getOutfits(answer).flatMap(({ id }) => id ?? []);
        prefetchDetails(ids).catch(Logger.sentry.captureException);
      },
    },
  );
}

/** The shop's outfits, with the way to each and to all. */
export function OutfitCarousel() {
  const { t } = useTranslation();
  const { goOutfitListing } = useStackHome();
  const query = useOutfits();
  if (query.data?.length === 0) return null;
  return (
    <Box wide pt="s36">
      <Box px="s16" pb="s20">
        <SectionTitle
          title={t(keyByProject('screens.home.outfits'))}
          accessoryRight={<SectionTitle.ViewAll onPress={() => goOutfitListing(true)} />}
        />
      </Box>
      <Loaded query={query} skeleton={<OutfitCarouselSkeleton />} failure="section">
        {(outfits) => <OutfitStrip outfits={outfits} />}
      </Loaded>
    </Box>
  );
}
