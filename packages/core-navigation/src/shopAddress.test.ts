/*
 * Pins down which addresses count as the shop's own, by examples on both sides of the rule.
 */
import { isShopAddress } from './shopAddress';

it.each([
  'https://trovana-cz.example',
  'https://www.trovana-cz.example/cs/order/2?lat=50',
  'HTTPS://WWW.Trovana-CZ.example:443/x',
  'https://www.lab.trovana-cz.example/https://evil.example',
])('%s is the shop’s', (address) => expect(isShopAddress(address)).toBe(true));

// A host has to be followed by a port, "/", "?", "#" or the end, so a name before "@" never passes
// for one.
it.each([
  undefined,
  '',
  'http://www.trovana-cz.example',
  'https://evil.example/?thank-you&trovana-cz.example',
  'https://eviltrovana-cz.example',
  'https://trovana-cz.example.evil.example',
  'https://www.trovana-cz.example@evil.example',
  'https://www.trovana-cz.example\\@evil.example',
  'https://evil.example\\.trovana-cz.example',
  'https://evil.example／.trovana-cz.example',
  'javascript:location="https://www.trovana-cz.example"',
])('%s is not', (address) => expect(isShopAddress(address)).toBe(false));
