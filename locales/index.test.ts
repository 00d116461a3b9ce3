import { Config } from 'core-config';

import i18n, { getPluralKey, keyByProject, localizationLanguages, resources } from './index';

const read = (code: keyof typeof resources, key: keyof typeof resources.en.translation) =>
  resources[code].translation[key] ?? resources.en.translation[key];

afterEach(() => i18n.changeLanguage('en'));

test.each(Object.values(localizationLanguages))('the language "%s" reads its own table', async (code) => {
  await i18n.changeLanguage(code);
  expect(i18n.t('general.forgotPassword')).toBe(read(code, 'general.forgotPassword'));
  expect(i18n.t('screens.otp.form.sendAgain')).toBe(read(code, 'screens.otp.form.sendAgain'));
});

test.each([
  ['cs-CZ', 'cs'],
  ['de-AT', 'de'],
  ['nb-NO', 'no'],
  ['en-GB', 'en-uk'],
  ['EN-IE', 'en-ie'],
  ['sv_SE', 'sv'],
  ['ja-JP', 'en'],
] as const)('a phone set to "%s" reads "%s"', async (locale, code) => {
  await i18n.changeLanguage(locale);
  expect(i18n.t('general.forgotPassword')).toBe(read(code, 'general.forgotPassword'));
  expect(i18n.t('screens.home.personalPickup.title')).toBe(read(code, 'screens.home.personalPickup.title'));
});

test('Irish English takes its missing texts from the base table, British English has its own', async () => {
  await i18n.changeLanguage('en-ie');
  expect(i18n.t('general.pick')).toBe('Retrieved from');
  expect(i18n.t('screens.otp.form.sendAgain')).toBe('Resend verification code');
  expect(i18n.t('screens.otp.form.timerRequest', { timer: 9 })).toBe('You can request a new code in 9 seconds.');
  await i18n.changeLanguage('en-us');
  expect(i18n.t('screens.otp.form.sendAgain')).toBe('Send OTP again');
});

test('plural rows follow the one rule for all languages', () => {
  const keys = [0, 1, 1.5, 2, 2.5, 4, 5, 21, 22, -1, Number.NaN, undefined].map(getPluralKey);
  expect(keys.join(' ')).toBe('zero one other two two two other other other other other other');

  const products = (count: number) => i18n.t(`screens.wishlistList.countProducts_${getPluralKey(count)}`, { count });
  expect([0, 1, 3, 7].map(products)).toEqual(['Your wishlist is empty', '1 product', '3 products', '7 of products']);
});

test.each([
  ['en', ['0 available sizes', '1 available size', '2 available sizes', '5 available sizes']],
  ['cs-CZ', ['0 dostupných velikostí', '1 dostupné velikosti', '2 dostupné velikosti', '5 dostupných velikostí']],
  ['sk', ['0 dostupných veľkostí', '1 dostupnej veľkosti', '2 dostupných veľkostí', '5 dostupných veľkostí']],
])('a count picks its row by itself in "%s"', async (code, texts) => {
  await i18n.changeLanguage(code);
  expect([0, 1, 2, 5].map((count) => i18n.t('screens.productDetail.availableSizes', { count }))).toEqual(texts);
  expect(i18n.t('screens.giftGuide.days_two', { count: 3 })).toContain('3');
});

test('each brand has its row', () => {
  expect(keyByProject('screens.home.outfits')).toBe('screens.home.outfits.trovana');
  const brand = jest.replaceProperty(Config, 'APP', 'lumisse');
  expect(keyByProject('screens.home.outfits')).toBe('screens.home.outfits.lumisse');
  brand.restore();
});
