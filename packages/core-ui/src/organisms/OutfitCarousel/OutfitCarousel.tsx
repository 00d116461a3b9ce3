import { Gender, gqlClient, type OutfitsByTrovanaQuery, sizeKindToGender, useOutfitsByTrovanaQuery } from 'core-api';
import { usePrefetchOutfitDetail, useStackHome, useTranslation } from 'core-hooks';
import { useUserStore } from 'core-stores';
import { Logger } from 'core-utils';
import { keyByProject } from 'locales';

import { Box } from '../../atoms/Box';
import { InfoPanelError } from '../../molecules/InfoPanelError';
import { SectionTitle } from '../../molecules/SectionTitle';
import { OutfitCarouselSkeleton } from './OutfitCarouselSkeleton';
import { OutfitStrip } from './OutfitStrip';

const getOutfits = (answer?: OutfitsByTrovanaQuery) => answer?.outfits?.showcases?.byTrovana?.outfits ?? [];

function useOutfits() {
  const gender = useUserStore.use.gender();
  const prefetchDetails = usePrefetchOutfitDetail();
  const query = useOutfitsByTrovanaQuery(
    gqlClient,
    { gender: gender ? sizeKindToGender[gender] : Gender.Undisclosed },
    {
      onSuccess: (answer) => {
        const ids = getOutfits(answer).flatMap(({ id }) => id ?? []);
        prefetchDetails(ids).catch(Logger.sentry.captureException);
      },
    },
  );
  const outfits = getOutfits(query.data).flatMap(({ id, image }) => (id && image ? [{ id, uri: image }] : []));
  return { ...query, outfits };
}

/** The shop's outfits, with the way to each and to all. */
export function OutfitCarousel() {
  const { t } = useTranslation();
  const { goOutfitListing } = useStackHome();
  const { outfits, error, isPending, isSuccess, refetch } = useOutfits();
  if (isSuccess && outfits.length === 0) return null;
  return (
    <Box wide pt="s36">
      <Box px="s16" pb="s20">
        <SectionTitle
          title={t(keyByProject('screens.home.outfits'))}
          accessoryRight={<SectionTitle.ViewAll onPress={() => goOutfitListing(true)} />}
        />
      </Box>
      {isPending ? <OutfitCarouselSkeleton /> : null}
      {error ? <InfoPanelError hideLogo error={error} onPress={refetch} /> : null}
      {isSuccess ? <OutfitStrip outfits={outfits} /> : null}
    </Box>
  );
}
