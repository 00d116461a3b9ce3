import { ExternalLoginService } from 'core-api';
import type { ProfileVerifiedParams } from 'core-navigation';

/** What a social service tells of the shopper, as the registration form needs it. */
export function readSocialProfile({ type, accessToken, email, fullName, ...shop }: ProfileVerifiedParams) {
  const defaultValues = {
    email: email ?? '',
    firstName: fullName?.givenName ?? shop.firstName ?? '',
    lastName: fullName?.familyName ?? shop.lastName ?? '',
  };
  const known = Object.entries(defaultValues).flatMap(([name, value]) => (value.trim() ? name : []));
  return {
    defaultValues,
    externalLogin: accessToken && type ? { accessToken, type } : undefined,
    // Apple allows no changes to what it vouches for.
    forceDisable: type === ExternalLoginService.Apple ? known : [],
  };
}
