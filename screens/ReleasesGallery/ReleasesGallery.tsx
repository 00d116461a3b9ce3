import { useParams, useRelease, useSafeGoBack } from 'core-hooks';
import { Gallery } from 'core-ui';
import { getRaffleGalleryImages } from 'screens/ReleaseDetail/pickImagesForRaffle';

export function ReleasesGallery() {
  const { releaseId, initialIndex } = useParams('ReleasesGallery');
  const { data: release } = useRelease(releaseId);
  return (
    <Gallery
      images={getRaffleGalleryImages(release?.images)}
      initialIndex={initialIndex}
      loop
      onClose={useSafeGoBack()}
    />
  );
}
