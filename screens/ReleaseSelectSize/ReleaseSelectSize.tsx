import { useParams, useRelease, useSafeGoBack, useStackReleases, useTranslation } from 'core-hooks';
import { useRegistrationStore } from 'core-stores';
import { Link, Loaded, Missing, type PickedSize, Screen, SelectSize, TransitionEnd } from 'core-ui';

/** The first step of a registration, or a change of mind. */
export function ReleaseSelectSize() {
  const { t } = useTranslation();
  const { releaseId = '', isEdit } = useParams('ReleaseSelectSize');
  const goBack = useSafeGoBack();
  const { replaceSizesByRegistration } = useStackReleases();
  const query = useRelease(releaseId);
  const size = useRegistrationStore(({ registrations }) => registrations.get(releaseId)?.size);

  const pick = (picked: PickedSize) => {
    useRegistrationStore.getState().setSize(releaseId, picked);
    if (isEdit) void goBack();
    else replaceSizesByRegistration(releaseId);
  };

  return (
    <Screen title={t('screens.raffleRegistration.title')} divider={false}>
      <TransitionEnd>
        <Loaded query={query} skeleton={<Link.Skeletons length={12} />}>
          {(release) =>
            release ? (
              <SelectSize sizes={release.sizeSet?.sizes ?? []} onSelectSize={pick} defaultSelectedSize={size?.id} />
            ) : (
              <Missing />
            )
          }
        </Loaded>
      </TransitionEnd>
    </Screen>
  );
}
