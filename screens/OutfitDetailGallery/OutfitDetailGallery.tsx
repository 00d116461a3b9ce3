import { useParams, useSafeGoBack } from 'core-hooks';
import { Gallery } from 'core-ui';

/** An outfit's photo, to zoom into. */
export function OutfitDetailGallery() {
  const { imageUrl } = useParams('OutfitDetailGallery');
  return <Gallery images={imageUrl ? [imageUrl] : []} onClose={useSafeGoBack()} />;
}
