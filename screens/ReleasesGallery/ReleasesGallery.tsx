import { useParams, useRelease } from 'core-hooks';
import { LoadedGallery } from 'core-ui';
import { getRaffleGalleryImages } from 'screens/ReleaseDetail/pickImagesForRaffle';

/** A release's pictures over the whole screen. */
export function ReleasesGallery() {
  const { releaseId, initialIndex } = useParams('ReleasesGallery');
  const query = useRelease(releaseId);
  return (
    <LoadedGallery query={query} images={getRaffleGalleryImages(query.data?.images)} initialIndex={initialIndex} />
  );
}
