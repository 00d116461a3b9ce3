/*
 * Pins down how readSocialProfile merges names, which fields it locks and when it yields an
 * external login.
 */
import { ExternalLoginService } from 'core-api';

import { readSocialProfile } from './readSocialProfile';

const { Apple, Facebook } = ExternalLoginService;
/**
 * The null family name is what makes the first test tell both cases apart: 'Eva' wins over the
 * shop's 'Ewa', while null falls back to 'Mala'.
 */
const name = { givenName: 'Eva', familyName: null };

test('takes the name from the service before the shop', () => {
  const { defaultValues } = readSocialProfile({ type: Facebook, fullName: name, firstName: 'Ewa', lastName: 'Mala' });
  expect(defaultValues).toEqual({ email: '', firstName: 'Eva', lastName: 'Mala' });
});

test('locks what Apple vouches for, and nothing of the others', () => {
  const lockedBy = (type: ExternalLoginService) => readSocialProfile({ type, email: 'eva@example.com' }).forceDisable;
  expect(lockedBy(Apple)).toEqual(['email']);
  expect(lockedBy(Facebook)).toEqual([]);
  // An address of blanks is trimmed to nothing, so it stays open for editing even with Apple.
  expect(readSocialProfile({ type: Apple, email: ' ' }).forceDisable).toEqual([]);
});

test('names the account only with the word of a service', () => {
  expect(readSocialProfile({ type: Apple }).externalLogin).toBeUndefined();
  expect(readSocialProfile({ type: Apple, accessToken: 'x' }).externalLogin).toEqual({ type: Apple, accessToken: 'x' });
});
