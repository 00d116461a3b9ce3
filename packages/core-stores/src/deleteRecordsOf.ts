import { useLuckyCardsStore } from './luckyCardsStore';
import { useOrdersStore } from './ordersStore';
import { usePersonalPickupsStore } from './personalPickupsStore';
import { useRegistrationStore } from './registrationStore';
import { forgetAppleAccount } from './secure/appleAccount';
import { useWaitingOrderStore } from './waitingOrderStore';

/** Records of a customer wait on the phone for their next sign-in. After a deleted account there is none. */
export function deleteRecordsOf(customerId: string) {
  useLuckyCardsStore.getState().deleteCardsOf(customerId);
  useOrdersStore.getState().deleteOrdersOf(customerId);
  usePersonalPickupsStore.getState().deletePickupsOf(customerId);
  useRegistrationStore.getState().deleteRegistrationsOf(customerId);
  useWaitingOrderStore.getState().deleteOrderOf(customerId);
  forgetAppleAccount();
}
