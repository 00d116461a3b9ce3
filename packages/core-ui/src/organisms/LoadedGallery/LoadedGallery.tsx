import { useSafeGoBack } from 'core-hooks';
import type { ComponentProps } from 'react';

import { Gallery } from '../../molecules/Gallery';
import { Loaded, Missing } from '../../molecules/Loaded';
import { Screen } from '../Screen';

interface Props extends Pick<ComponentProps<typeof Gallery>, 'images' | 'initialIndex'> {
  /** What the pictures come from. */
  query: ComponentProps<typeof Loaded>['query'];
}

/** A screen of pictures that have to be loaded. */
export function LoadedGallery({ query, images, initialIndex }: Props) {
  const goBack = useSafeGoBack();
  if (images.length > 0) return <Gallery images={images} initialIndex={initialIndex} loop onClose={goBack} />;
  // Without pictures there is nothing to swipe away.
  return (
    <Screen exit="Close" divider={false}>
      <Loaded query={query}>{() => <Missing />}</Loaded>
    </Screen>
  );
}
