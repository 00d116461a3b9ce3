import { useParams } from 'core-hooks';
import { Screen } from 'core-ui';

import { PersonalPickupsDetailError } from './PersonalPickupsDetailError';
import { PersonalPickupsDetailSuccess } from './PersonalPickupsDetailSuccess';

/** Asks whether to fetch the order now, or says why that can't be done. */
export function PersonalPickupsDetail() {
  const { orderId = '', readyForPickupAtStore } = useParams('PersonalPickupsDetail');
  return (
    <Screen exit="CloseRight" divider={false}>
      {readyForPickupAtStore === true ? (
        <PersonalPickupsDetailSuccess orderId={orderId} />
      ) : (
        <PersonalPickupsDetailError orderId={orderId} />
      )}
    </Screen>
  );
}
