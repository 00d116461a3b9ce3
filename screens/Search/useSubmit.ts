import { useMutation } from '@tanstack/react-query';
import { getFirstErrorMessage, gqlClient, showErrorText, useSearchQuery } from 'core-api';
import { useAppNavigation, useDeepLinkNavigation, useStackHome, useStackShopping } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { AlertVariant, useAlertsStore } from 'core-stores';
import { Logger } from 'core-utils';

function showSearchError(error: unknown) {
  Logger.sentry.captureException(error);
  const message = getFirstErrorMessage(error);
  if (message) useAlertsStore.getState().setAlert({ message, variant: AlertVariant.ERROR });
  else showErrorText('general.errors.error');
}

/** For some words the shop has a page of its own; all others lead to what is found. */
export function useSubmit(stack: StackName) {
  const navigation = useAppNavigation();
  const followLink = useDeepLinkNavigation('Shopping');
  const home = useStackHome();
  const shopping = useStackShopping();

  const { mutate, isPending } = useMutation({
    mutationFn: (text: string) => useSearchQuery.fetcher(gqlClient, { query: text.toLowerCase() })(),
  });

  // Whoever corrects the text and submits again wants that one: only the last call hears how it ended.
  const submit = (text: string) =>
    mutate(text, {
      onSuccess: (answer) => {
        // Who has gone on meanwhile is not moved again.
        if (!navigation.isFocused()) return;
        const found = answer.products?.listings?.search;
        if (found?.__typename === 'Redirect') return followLink(found)();
        if (!text.trim()) return;
        if (stack === 'HomeSearch') home.goSearchResult(text);
        if (stack === 'ShoppingSearch') shopping.goSearchResult(text);
      },
      onError: showSearchError,
    });
  return [submit, isPending] as const;
}
