import { navigate, useAppNavigation } from 'core-hooks';
import { Routes } from 'core-routes';
import { Haptics } from 'core-services';
import { useUserStore } from 'core-stores';

/** The shop's address ends in a slash. */
export const createAmioChatUrl = (publicShopUrl: string) => `${publicShopUrl}amio-chat`;

/** Opens the chat with the people of the chosen country shop. */
export function useOpenAmioChat(withHaptics = false) {
  const navigation = useAppNavigation();
  const publicShopUrl = useUserStore.use.publicShopUrl();
  return () => {
    if (!publicShopUrl) return;
    if (withHaptics) void Haptics.impactFeedbackLight();
    navigate(navigation, Routes.WEB, { url: createAmioChatUrl(publicShopUrl) });
  };
}
