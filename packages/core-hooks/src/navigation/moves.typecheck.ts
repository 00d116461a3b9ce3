import { type AppNavigation, goFlow, goTab, navigate, push, replaceRoutes, resetTo } from './moves';
import { useParams } from './useParams';

/** Never runs: the type check fails when one of these slips would compile. */
export function useSlips(navigation: AppNavigation) {
  navigate(navigation, 'Releases');
  // @ts-expect-error A misspelt screen
  navigate(navigation, 'Relases');
  // @ts-expect-error A screen of a tab, which the root stack doesn't have
  navigate(navigation, 'TrovanaInspiration');
  // @ts-expect-error A missing parameter
  navigate(navigation, 'ReleaseDetail');
  // @ts-expect-error A misspelt parameter
  push(navigation, 'ReleaseDetail', { id: '1' });
  // @ts-expect-error A misspelt parameter beside the right ones
  push(navigation, 'Web', { url: '', color: 'primary' });

  goTab(navigation, 'Home', { name: 'TrovanaListingBrand', params: { brandId: '1' } });
  // @ts-expect-error A screen of another tab
  goTab(navigation, 'Home', { name: 'ShoppingListingBrand', params: { brandId: '1' } });
  // @ts-expect-error A missing parameter
  goTab(navigation, 'Home', { name: 'TrovanaListingBrand' });
  // @ts-expect-error Another screen's parameter
  goTab(navigation, 'Home', { name: 'TrovanaListingBrand', params: { categoryId: '1' } });

  goFlow(navigation, 'Login', { name: 'Auth', params: { type: 'SignIn' } });
  // @ts-expect-error A screen of another flow
  goFlow(navigation, 'Login', { name: 'CartOrderSummary' });
  // @ts-expect-error A screen without a flow
  goFlow(navigation, 'Web', { name: 'Auth' });

  // @ts-expect-error A missing parameter
  replaceRoutes(navigation, { name: 'PersonalPickupReady' });
  // @ts-expect-error A misspelt screen to take away
  replaceRoutes(navigation, { name: 'Releases' }, ['Relases']);
  // @ts-expect-error A parameter of a screen that has none
  resetTo(navigation, 'CartOrderSummary', { orderId: '1' });

  const { url } = useParams('Web');
  // @ts-expect-error A link can leave it out
  url.trim();
  // @ts-expect-error A misspelt parameter
  useParams('Web').address;
}
