import { useAppNavigation, useSafeGoBack } from 'core-hooks';
import { duration } from 'core-theme';
import { wait } from 'core-utils';
import { useState } from 'react';

/** The screens of the verification empty themselves before they make room, for each other or for the checkout. */
export function useLeaving() {
  const navigation = useAppNavigation();
  const goBack = useSafeGoBack();
  const [isShown, setIsShown] = useState(true);

  const hide = () => {
    setIsShown(false);
    return wait(duration.d500);
  };
  return {
    isShown,
    hide,
    /** Back to the contact form. */
    leave: async () => {
      await hide();
      await goBack();
    },
    /** On to what `open` opens. */
    goOn: async (open: () => void) => {
      await hide();
      if (navigation.isFocused()) open();
    },
  };
}
