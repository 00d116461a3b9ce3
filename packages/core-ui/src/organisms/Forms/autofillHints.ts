import type { TextInputProps } from '../../atoms/TextInput';

type Hints = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

/** What phones fill in from the shopper's contact card, by the field's path within an order's address. */
const HINTS: Record<string, Hints> = {
  company: { autoComplete: 'organization', textContentType: 'organizationName' },
  email: { autoComplete: 'email', textContentType: 'emailAddress' },
  identificationNumber: { autoComplete: 'off', textContentType: 'none' },
  'location.city': { autoComplete: 'postal-address-locality', textContentType: 'addressCity' },
  'location.countryName': { autoComplete: 'country', textContentType: 'countryName' },
  'location.postcode': { autoComplete: 'postal-code', textContentType: 'postalCode' },
  'location.street': { autoComplete: 'street-address', textContentType: 'fullStreetAddress' },
  'name.firstName': { autoComplete: 'given-name', textContentType: 'givenName' },
  'name.lastName': { autoComplete: 'family-name', textContentType: 'familyName' },
  phone: { autoComplete: 'tel', textContentType: 'telephoneNumber' },
  vatNumber: { autoComplete: 'off', textContentType: 'none' },
};

export function getAutofillHints(name: string): Hints | undefined {
  const [, path] = /^(?:delivery|billing)Address\.(.+)$/.exec(name) ?? [];
  return path ? HINTS[path] : undefined;
}
