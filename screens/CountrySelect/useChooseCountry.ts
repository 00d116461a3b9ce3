import { getShopRedirect, gqlClient, showError, useChangeCountryMutation } from 'core-api';
import { inCartQueue, useAppNavigation, useBusyAction } from 'core-hooks';
import { useCountriesStore, useUserStore } from 'core-stores';
import { useState } from 'react';

import { useContinue } from './useContinue';

export interface Country {
  isoCode: string;
  name: string;
}

/** Sends the order to another country. One with a shop of its own is offered that instead. */
export function useChooseCountry() {
  const navigation = useAppNavigation();
  const goOn = useContinue();
  const { mutateAsync } = useChangeCountryMutation(gqlClient, inCartQueue);
  const [chosen, setChosen] = useState<string>();

  const [choose] = useBusyAction(async ({ isoCode, name }: Country) => {
    setChosen(isoCode);
    try {
      await mutateAsync({ input: { country: isoCode } });
      useUserStore.getState().setHasSelectedCountry(true);
      goOn();
    } catch (error) {
      const redirect = getShopRedirect(error);
      if (!redirect) showError(error);
      // Whoever has gone elsewhere meanwhile is not asked.
      else if (navigation.isFocused()) useCountriesStore.getState().setShopRedirect(redirect, { title: name });
    }
    setChosen(undefined);
  });
  return { choose, chosen };
}
