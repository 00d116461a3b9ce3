/*
 * Gallery page with two buttons, one that opens an alert and one that opens an action sheet, both
 * through the hooks from `core-hooks`.
 */
import { useActionSheet, useAlert } from 'core-hooks';

import { Button } from '../Button';

/**
 * Stands in for a real action: the choices here have no effect.
 */
const press = () => undefined;

export default function Dialogs() {
  const alert = useAlert();
  // The two indexes count `options` from 0, so 1 is Delete and 2 is Cancel. They have to move
  // along when the order changes.
  const openSheet = useActionSheet({
    title: 'Home',
    options: ['Edit', 'Delete', 'Cancel'],
    cancelButtonIndex: 2,
    destructiveButtonIndex: 1,
  });
  return (
    <>
      <Button
        testID="open-alert"
        onPress={() =>
          alert({
            title: 'Do you want to sign out?',
            message: 'Your cart stays with your account.',
            buttons: [
              { text: 'Cancel', style: 'cancel' },
              { text: 'Sign out', style: 'destructive', onPress: press },
            ],
          })
        }
      >
        Alert
      </Button>
      <Button testID="open-sheet" onPress={() => openSheet(press)}>
        Action sheet
      </Button>
    </>
  );
}
