import { isString } from 'core-utils';

/** The part of a phone number that stands behind its dial code. Autofill and saved numbers bring the code along. */
export const withoutDialCode = (number: string, dialCode: string) =>
  dialCode && number.startsWith(dialCode) ? number.slice(dialCode.length).trimStart() : number;

/**
 * One phone number out of a form's "dialCode" and number. A number that begins with "+" has its dial code already. Empty
 * unless both are texts, and for a field that was left empty: a dial code alone is no phone number.
 */
export function joinPhoneNumber(dialCode: unknown, number: unknown) {
  if (!isString(dialCode) || !isString(number) || !number.trim()) return '';
  return number.trimStart().startsWith('+') ? number.trim() : `${dialCode}${number}`;
}
