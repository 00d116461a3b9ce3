import { Routes } from 'core-routes';
import { useRegistrationStore } from 'core-stores';

import { navigate, replaceRoutes, resetTo } from './moves';
import { useAppNavigation } from './useAppNavigation';

/** The way through a limited release: from its page over the registration's steps to the end. */
export function useStackReleases() {
  const navigation = useAppNavigation();
  return {
    goReleaseDetail: (releaseId: string) => navigate(navigation, Routes.RELEASE_DETAIL, { releaseId }),
    goReleasesGallery: (releaseId: string, initialIndex: number) =>
      navigate(navigation, Routes.RELEASES_GALLERY, { releaseId, initialIndex }),
    goSelectSize: (releaseId: string, isEdit?: boolean) =>
      navigate(navigation, Routes.RELEASE_SELECT_SIZE, isEdit ? { isEdit, releaseId } : { releaseId }),
    /** The form begins with the country of the saved address again. */
    goShippingAddress: (releaseId: string) => {
      useRegistrationStore.getState().setCountryIsoCode(releaseId, null);
      navigate(navigation, Routes.RELEASE_SHIPPING_ADDRESS, { releaseId });
    },
    /** Back to the summary, where it lies below. Whoever has left while an address was checked stays where they are. */
    goRegistration: (releaseId: string) => {
      if (navigation.isFocused()) navigate(navigation, Routes.RELEASE_REGISTRATION, { releaseId });
    },
    /** After the first size: going back from the summary skips the sizes. */
    replaceSizesByRegistration: (releaseId: string) => {
      // The second of two quick taps would open a second summary.
      if (!navigation.isFocused()) return;
      replaceRoutes(navigation, { name: Routes.RELEASE_REGISTRATION, params: { releaseId } }, [
        Routes.RELEASE_SELECT_SIZE,
      ]);
    },
    /** Nothing lies below the end: nobody comes back to a registration that is finished. */
    finishRegistration: (releaseId: string) => resetTo(navigation, Routes.RELEASE_REGISTRATION_SUCCESS, { releaseId }),
    leaveRegistration: () => resetTo(navigation, Routes.BOTTOM_TAB, { screen: Routes.HOME }),
  };
}
