import { customerToUserProperties } from 'core-analytics';
import { type CustomerQuery, LoyaltyStatus, queryClient, resetCache, useCustomerQuery } from 'core-api';
import { Brevo, Datadog, Firebase, Sentry } from 'core-services';
import {
  useCountriesStore,
  useFiltersStore,
  usePickupPointsStore,
  useSaveMyBrandsStore,
  useSaveMySizesStore,
  useUserStore,
} from 'core-stores';

/** Tells the outside services who uses the app. They report their own failures. */
export async function introduceCustomer({ viewer, viewerEcommerce }: CustomerQuery) {
  const email = viewer?.email ?? '';
  const id = viewer?.id ?? '';
  Sentry.setUser({ email });
  await Promise.all([
    Datadog.setUser({ email, id }),
    Brevo.setUserId(email),
    Firebase.Analytics.setUserProperties(customerToUserProperties(viewer, viewerEcommerce)),
    Firebase.Crashlytics.setUser(email, { id, isVip: String(viewer?.loyalty?.status === LoyaltyStatus.Vip) }),
  ]);
}

export async function forgetCustomer() {
  Sentry.setUser(null);
  await Promise.all([
    Datadog.setUser({}),
    Brevo.setUserId(),
    Firebase.Analytics.setUserProperties(customerToUserProperties()),
    Firebase.Crashlytics.setUser('', { id: '', isVip: 'false' }),
  ]);
}

/** Their own sizes, addresses and places. What is stored by customer hides itself. */
const PERSONAL_STORES = [
  useCountriesStore,
  useFiltersStore,
  usePickupPointsStore,
  useSaveMyBrandsStore,
  useSaveMySizesStore,
];

// The shopper signs out, somebody else signs in, or the server withdraws the token with any answer. Either way the next person on this phone
// must not see the customer's orders, lists and addresses.
useUserStore.subscribe((state, previous) => {
  if (state.endedSessions === previous.endedSessions) return;
  for (const store of PERSONAL_STORES) store.reset();
  void forgetCustomer();
  void resetCache();
});

// Records that stay on the phone are filed by customer, so each customer answer tells the store whose they are.
const [customerKey] = useCustomerQuery.getKey();
queryClient.getQueryCache().subscribe((event) => {
  if (event.type !== 'updated' || event.action.type !== 'success' || event.query.queryKey[0] !== customerKey) return;
  const { token, setCustomerId } = useUserStore.getState();
  const id = (event.query.state.data as CustomerQuery | null)?.viewer?.id;
  if (token && id) setCustomerId(id);
});
