import { safeParse } from 'core-utils';

import { attempt } from './attempt';
import { secureStorage } from './secureStorage';

const KEY = 'apple-account';

/** Apple tells who somebody is only the first time, and its store refuses apps that ask for it afterwards. */
export function recallAppleAccount<TAccount extends { user: string; email: string | null }>(told: TAccount) {
  if (told.email) {
    attempt(() => secureStorage.setItem(KEY, JSON.stringify(told)));
    return told;
  }
  const kept = attempt(() => safeParse<TAccount>(secureStorage.getItem(KEY)));
  return kept?.user === told.user ? kept : told;
}

export const forgetAppleAccount = () => attempt(() => secureStorage.setItem(KEY, null));
