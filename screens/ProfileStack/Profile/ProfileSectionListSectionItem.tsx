/*
 * Draws one menu entry as a list row whose press goes through useLinkPress. The first row rounds
 * its top corners, and a divider follows each row but the last, to part it from the next.
 */
import type { NavigationItemDataFragment } from 'core-api';
import { Divider, ListItem, ListItemRoundness } from 'core-ui';

import { useLinkPress } from './useLinkPress';

interface Props extends NavigationItemDataFragment {
  isFirst: boolean;
  isLast: boolean;
}

/** A row of the shop's own menu. */
export function ProfileSectionListSectionItem({ title, link, isFirst, isLast }: Props) {
  const followLink = useLinkPress();
  const corners = isLast ? ListItemRoundness.BOTTOM : ListItemRoundness.NONE;
  return (
    <>
      <ListItem title={title} onPress={followLink(link)} roundness={isFirst ? ListItemRoundness.TOP : corners} />
      {!isLast && <Divider />}
    </>
  );
}
