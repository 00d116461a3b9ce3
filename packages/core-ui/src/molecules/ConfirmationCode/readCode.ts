/**
 * The digits for the cells out of whatever the input holds. A message's code is pasted with blanks or words around it, or
 * behind digits that were typed before.
 */
export function readCode(text: string, before: string, count: number) {
  const digits = text.replace(/\D/g, '');
  return digits.length - before.length >= count ? digits.slice(-count) : digits.slice(0, count);
}
