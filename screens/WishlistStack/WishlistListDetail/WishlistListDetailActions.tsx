import { useBoolean, useSafeGoBack, useShare, useTranslation, useUserWishlist } from 'core-hooks';
import { Box, DeleteWishlistModal, DropdownMenu, GlyphIcon, WishlistManager } from 'core-ui';
import { Logger } from 'core-utils';

interface Props {
  id?: string | null;
  uuid?: string | null;
  wishlistName?: string | null;
  url?: string | null;
}

/** What can be done with the whole list. */
export function WishlistListDetailActions({ id, uuid, wishlistName, url }: Props) {
  const { t } = useTranslation();
  const shareUrl = useShare();
  const goBack = useSafeGoBack();
  const [, { deleteWishlist }] = useUserWishlist();
  const [isRenaming, setIsRenaming] = useBoolean();
  const [isDeleting, setIsDeleting] = useBoolean();
  const report = (missing: string) =>
    Logger.sentry.captureMessage(`WishlistListDetailActions: ${missing} is not available`);

  const remove = () => {
    if (!id) return report('id');
    deleteWishlist(id);
    setIsDeleting(false);
    void goBack();
  };

  return (
    <Box pr="s10">
      <DropdownMenu
        accessibilityLabel={t('general.edit')}
        p="s12"
        items={[
          {
            key: 'share',
            title: t('general.share'),
            icon: 'share-apple',
            onSelect: () => (url ? void shareUrl(url, wishlistName ?? undefined) : report('url')),
          },
          {
            key: 'rename',
            title: t('general.rename'),
            icon: 'pencil',
            onSelect: () => (wishlistName ? setIsRenaming(true) : report('wishlistName')),
          },
          {
            key: 'delete',
            title: t('general.delete'),
            icon: 'trash',
            isDestructive: true,
            onSelect: () => setIsDeleting(true),
          },
        ]}
      >
        <GlyphIcon name="edit" size={20} color="primary.base" />
      </DropdownMenu>
      <WishlistManager
        isOpen={isRenaming}
        onDismiss={() => setIsRenaming(false)}
        type="update"
        id={id}
        uuid={uuid}
        name={wishlistName}
      />
      <DeleteWishlistModal isModalOpen={isDeleting} onClose={() => setIsDeleting(false)} onSubmit={remove} />
    </Box>
  );
}
