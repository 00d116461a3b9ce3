/*
 * Shows the sizes of the kind named by the route's id as one list of hearts, joining its groups in
 * order, or an empty-listing panel when there are none.
 */
import { useParams } from 'core-hooks';
import { InfoPanelError } from 'core-ui';

import { SizeHearts } from './SizeHearts';
import { SizesLoaded } from './SizesLoaded';
import { createSizeGroups } from './sizeRows';

/** The sizes of one kind, all systems in one list. */
export function SaveMySizesItems() {
  const { id } = useParams('SaveMySizesItems');
  return (
    <SizesLoaded>
      {(catalogue) => {
        const sizes = createSizeGroups(catalogue, id).flatMap((group) => group.sizes);
        return sizes.length > 0 ? <SizeHearts sizes={sizes} /> : <InfoPanelError type="empty-listing" hideLogo />;
      }}
    </SizesLoaded>
  );
}
