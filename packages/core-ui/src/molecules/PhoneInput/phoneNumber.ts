import { isString } from 'core-utils';

/** Hardly any number has so many without its dial code. */
const DIGITS_WITH_CODE = 11;

/** iPhones copy a contact's number with them. */
const INVISIBLE_MARKS = /[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;

/**
 * The part of a phone number that stands behind its dial code. Pasted and saved numbers bring the code along, and so does
 * autofill: as "+353", "00353" or "353".
 */
export function withoutDialCode(number: string, dialCode: string) {
  const text = number.replace(INVISIBLE_MARKS, '');
  const code = dialCode.replace('+', '');
  const isWhole = text.replace(/\D/g, '').length >= DIGITS_WITH_CODE;
  const start = [`+${code}`, `00${code}`, isWhole && code].find((begin) => begin && text.trimStart().startsWith(begin));
  return code && start ? text.trimStart().slice(start.length).trimStart() : text;
}

/**
 * One phone number out of a form's "dialCode" and number. A number that begins with "+" or "00" has its dial code already.
 * Empty unless both are texts, and for a field that was left empty: a dial code alone is no phone number.
 */
export function joinPhoneNumber(dialCode: unknown, number: unknown) {
  if (!isString(dialCode) || !isString(number) || !number.trim()) return '';
  return /^\s*(\+|00)/.test(number) ? number.trim().replace(/^00/, '+') : `${dialCode}${number}`;
}
