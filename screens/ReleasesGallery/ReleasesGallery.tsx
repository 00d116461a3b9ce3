import { useParams, useRelease, useSafeGoBack } from 'core-hooks';
import { Center, Gallery, InfoPanelError, Loaded, Screen } from 'core-ui';
import { getRaffleGalleryImages } from 'screens/ReleaseDetail/pickImagesForRaffle';

export function ReleasesGallery() {
  const { releaseId, initialIndex } = useParams('ReleasesGallery');
  const query = useRelease(releaseId);
  const goBack = useSafeGoBack();
  const images = getRaffleGalleryImages(query.data?.images);
  if (images.length > 0) return <Gallery images={images} initialIndex={initialIndex} loop onClose={goBack} />;
  // Without pictures there is nothing to swipe away.
  return (
    <Screen exit="Close" divider={false}>
      <Loaded query={query}>
        {() => (
          <Center flex={1}>
            <InfoPanelError type="not-found" />
          </Center>
        )}
      </Loaded>
    </Screen>
  );
}
