/*
 * Shows one wishlist as a row that opens on press and uncovers share, rename and delete on a
 * swipe. One array of actions feeds both the swipe buttons and the accessibility actions, so the
 * two can't drift apart. Rename and delete only open their dialogs; the changes are made from
 * there. The row registers a way to close itself in the set shared by the list.
 */
import type { CustomerListDataFragment } from 'core-api';
import { useBoolean, useShare, useStackWishlist, useTranslation, useUserWishlist } from 'core-hooks';
import {
  Box,
  DeleteWishlistModal,
  Divider,
  GlyphIcon,
  PressableColor,
  PressableOpacity,
  Row,
  Svg,
  Swipeable,
  Text,
  WishlistManager,
} from 'core-ui';
import { Logger } from 'core-utils';
import { getPluralKey } from 'locales';
import { useEffect, useRef } from 'react';

import { WishlistListItemImages } from './WishlistListItemImages';

interface Props {
  list: CustomerListDataFragment;
  /** All rows of the tab that can be swiped open. */
  rows: Set<{ close: () => void }>;
  /**
   * Closes all registered rows, this one included.
   */
  resetAll: () => void;
}

/**
 * Keeps the dialogs' state and builds the actions, so that the row itself only has to draw them.
 */
function useListActions({ id, name, url }: CustomerListDataFragment, resetAll: () => void) {
  const { t } = useTranslation();
  const shareUrl = useShare();
  const [, { deleteWishlist }] = useUserWishlist();
  const [isRenaming, setIsRenaming] = useBoolean();
  const [isDeleting, setIsDeleting] = useBoolean();
  const report = (missing: string) =>
    Logger.sentry.captureMessage(`WishlistListItemActions: ${missing} is not available`);

  // Without an address nothing is shared, and the gap is reported instead. A null name becomes
  // undefined for the share call.
  const share = () => (url ? void shareUrl(url, name ?? undefined) : report('url'));
  // Passed to the delete dialog as its submit handler. The result of the deletion is returned, so
  // the caller can receive it.
  const remove = () => (id ? deleteWishlist(id) : report('id'));
  // Wraps an action so that the open rows close before it starts, and a dialog or share sheet
  // doesn't appear over an uncovered row.
  const afterReset = (action: () => void) => () => {
    resetAll();
    action();
  };
  // The ids are also the keys of LOOKS and the names of the accessibility actions, so a new action
  // needs an entry there too. The const assertion keeps them literal for that lookup. Share
  // without an address closes no row, as it merely reports.
  const actions = [
    { id: 'share', title: t('general.share'), onPress: url ? afterReset(share) : share },
    { id: 'rename', title: t('general.rename'), onPress: afterReset(() => setIsRenaming(true)) },
    { id: 'delete', title: t('general.delete'), onPress: afterReset(() => setIsDeleting(true)) },
  ] as const;
  return { actions, share, remove, isRenaming, setIsRenaming, isDeleting, setIsDeleting };
}

/** Those farther out come a longer way, so that they meet when the row is open. */
const LOOKS = {
  share: { glyph: 'share-apple', color: 'inputBorder', outputRange: [180, 0] },
  rename: { glyph: 'pencil', color: 'status.warning', outputRange: [150, 0] },
  delete: { glyph: 'trash', color: 'status.error', outputRange: [60, 0] },
} as const;

export function WishlistListItem({ list, rows, resetAll }: Props) {
  const { t } = useTranslation();
  const { goWishlistList } = useStackWishlist();
  const row = useRef<{ close: () => void }>(null);
  // What is left over, the two dialog flags and their setters, is gathered in one object.
  const { actions, share, remove, ...open } = useListActions(list, resetAll);
  const { id, uuid, name, productIds } = list;
  // Missing ids count as 0, which also picks the plural form of the text.
  const count = productIds?.length ?? 0;

  useEffect(() => {
    // The row's ref is looked up when close is called, not when the object is made, so an
    // unmounted swipeable is simply skipped.
    const own = { close: () => row.current?.close() };
    rows.add(own);
    // The very object that was added has to be removed, or the set would keep rows that have left
    // the screen.
    return () => void rows.delete(own);
  }, [rows]);

  // The detail screen is opened with both identifiers. If either is missing, the press is reported
  // and goes nowhere.
  const press = () => {
    if (!uuid) Logger.sentry.captureMessage('WishlistListItem - UUID is undefined');
    else if (!id) Logger.sentry.captureMessage('WishlistListItem - Id is undefined');
    else goWishlistList(uuid, id);
  };

  return (
    <Box bg="surface.light">
      <Swipeable
        ref={row}
        resetAll={resetAll}
        items={actions.map((action) => ({
          ...action,
          icon: <GlyphIcon name={LOOKS[action.id].glyph} size={24} color="singletons.white" />,
          color: LOOKS[action.id].color,
          outputRange: [...LOOKS[action.id].outputRange],
        }))}
      >
        <Box bg="surface.light">
          <PressableColor
            onPress={press}
            bg="surface.light"
            // What a swipe uncovers, for those who can't swipe.
            accessibilityActions={actions.map(({ id: key, title }) => ({ name: key, label: title }))}
            onAccessibilityAction={({ nativeEvent }) =>
              actions.find(({ id: key }) => key === nativeEvent.actionName)?.onPress()
            }
          >
            <Box p="s16" pr="s60" gap="s8">
              <Text fontSize="md" fontWeight="heavy" m={0}>
                {name}
              </Text>
              <Text fontSize="sm" color="textBody" m={0}>
                {t(`screens.wishlistList.countProducts_${getPluralKey(count)}`, { count })}
              </Text>
            </Box>
            <WishlistListItemImages productIds={productIds} />
            <Box h="s20" />
          </PressableColor>
          <Row absolute right="s8" top="s8">
            <PressableOpacity onPress={share} accessibilityLabel={`${t('general.share')}: ${name ?? ''}`} p="s12">
              <Svg name="share" />
            </PressableOpacity>
          </Row>
        </Box>
      </Swipeable>
      <Divider />
      <WishlistManager
        isOpen={open.isRenaming}
        onDismiss={() => open.setIsRenaming(false)}
        type="update"
        id={id}
        uuid={uuid}
        name={name}
      />
      <DeleteWishlistModal isModalOpen={open.isDeleting} onClose={() => open.setIsDeleting(false)} onSubmit={remove} />
    </Box>
  );
}
