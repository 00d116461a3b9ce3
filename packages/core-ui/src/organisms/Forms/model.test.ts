import { getLocales, type Locale } from 'expo-localization';

import { joinPhoneNumber, withoutDialCode } from '../../molecules/PhoneInput';
import { createDefaultValues } from './createDefaultValues';
import { createFieldsFromWidgets } from './createFieldsFromWidgets';
import { createRules } from './createRules';
import { autocompleteKey, createDependsOnKey, getDependsOnValue } from './keys';
import { readFormSchema } from './readFormSchema';
import type { FormWidget } from './types';

jest.mock('expo-localization', () => ({ getLocales: jest.fn(() => [{ languageTag: 'cs-CZ', regionCode: 'CZ' }]) }));

const field = (settings: FormWidget = {}): FormWidget => ({ widget: 'string', ...settings });
const group = (properties: FormWidget['properties'], propertyOrder?: number): FormWidget => ({
  type: 'object',
  properties,
  propertyOrder,
});
const phone = (usedCountryCode?: string) => field({ widget: 'phone_widget', attr: { usedCountryCode } });
const namesOf = (...args: Parameters<typeof createFieldsFromWidgets>) =>
  createFieldsFromWidgets(...args).map(({ name }) => name);

describe('fields', () => {
  const widgets = {
    last: field({ propertyOrder: 9 }),
    token: field({ widget: 'hidden' }),
    news: field({ widget: 'checkbox' }),
    behind: group({ street: field({ propertyOrder: 1 }), birth: group({ year: field(), city: field() }) }, 2),
    among: group({ company: field({ propertyOrder: 3 }) }),
    first: field({ propertyOrder: 1 }),
    twin: field({ propertyOrder: 9 }),
  };

  it('stand in the order of their groups, then in their own, without what the app asks elsewhere', () => {
    expect(namesOf(widgets)).toEqual(['first', 'company', 'last', 'twin', 'city', 'street']);
    expect(namesOf(widgets, { isNestedForm: true })).toContain('behind.birth.city');
  });

  it('are disabled by the schema, or by the caller alone', () => {
    const properties = { email: field(), name: field({ disabled: true }) };
    const disabled = (forceDisable?: string[]) =>
      createFieldsFromWidgets(properties, { forceDisable }).flatMap(({ name, isDisabled }) => (isDisabled ? name : []));
    expect(disabled()).toEqual(['name']);
    expect(disabled(['email'])).toEqual(['email']);
  });

  it('offer every choice but the empty one, countries with their flags', () => {
    const country = field({ widget: 'choice', enum: ['', 'CZ', 'SK'], enum_titles: ['', 'Czechia', 'Slovakia'] });
    const optionsOf = (isNestedForm: boolean) =>
      createFieldsFromWidgets({ location: group({ countryIsoCode: country }) }, { isNestedForm })[0]?.data;
    expect(optionsOf(false)).toMatchObject([
      { id: 'CZ', title: 'Czechia', icon: expect.anything() },
      { id: 'SK', title: 'Slovakia', icon: expect.anything() },
    ]);
    expect(optionsOf(true)?.[0]?.icon).toBeUndefined();
  });

  it('know which fields hang on them, even when the schema runs in a circle', () => {
    const on = (dependsOn: string) => field({ attr: { dependsOn } });
    const fields = createFieldsFromWidgets({ region: on('district'), city: on('region'), district: on('city') });
    expect(fields.find(({ name }) => name === 'region')?.dependents).toEqual(['city', 'district']);
  });
});

it.each([
  ['city', 'location.region', false, 'region'],
  ['deliveryAddress.location.city', 'region', true, 'deliveryAddress.location.region'],
  ['deliveryAddress.location.city', 'location.region', true, 'deliveryAddress.location.region'],
  ['deliveryAddress.location.city', 'deliveryAddress.location.region', true, 'deliveryAddress.location.region'],
  ['city', 'region', true, 'region'],
  ['city', undefined, true, undefined],
])('%s depends on %s (nested: %s): %s', (name, dependsOn, isNested, key) => {
  expect(createDependsOnKey(name, dependsOn, isNested)).toBe(key);
});

it('finds the place and the fields beside an address line', () => {
  expect(getDependsOnValue({ location: { region_unitId: '7' } }, 'location.region')).toBe('7');
  expect(getDependsOnValue({ region_unitId: '7' })).toBeUndefined();
  expect(autocompleteKey('deliveryAddress.location.street', 'city')).toBe('deliveryAddress.location.city');
  expect(autocompleteKey('location.street', 'postcode')).toBe('location.postcode');
});

describe('default values', () => {
  const defaultValue = { _csrf_token: 'x', phone: '+420601234567', deliveryAddress: { phone: null, city: 'Brno' } };
  const valuesOf = (code?: string, isNested = false) =>
    createDefaultValues({ defaultValue }, createFieldsFromWidgets({ phone: phone(code) }), isNested);

  it('hold the dial code apart from the number', () => {
    expect(valuesOf('+420', true)).toEqual({
      _csrf_token: 'x',
      phone: '601234567',
      'deliveryAddress.phone': '',
      'deliveryAddress.city': 'Brno',
      dialCode: '+420',
    });
  });

  it('take the dial code of the device when the form names none', () => {
    expect(valuesOf()).toMatchObject({ dialCode: '+420', city: 'Brno' });
    jest.mocked(getLocales).mockReturnValueOnce([{ languageTag: 'eo', regionCode: null } as Locale]);
    expect(valuesOf()).toMatchObject({ dialCode: '' });
  });

  it('are nested for a nested form, and missing for a text that is no schema', () => {
    const text = JSON.stringify({ properties: {}, defaultValue: { name: { firstName: 'Alex' } } });
    expect(readFormSchema(text, { isNestedForm: true })?.defaultValues).toMatchObject({ name: { firstName: 'Alex' } });
    expect(readFormSchema('{"properties":')).toBeUndefined();
  });
});

it('applies only rules that have a message and make sense', () => {
  const errors = { pattern: 'Check the postcode', maxLength: 'Too long' };
  const rules = createRules({ required: true, pattern: '^[0-9]{5}$', maxLength: 5 }, errors);
  expect(rules).toEqual({
    pattern: { value: /^[0-9]{5}$/, message: 'Check the postcode' },
    maxLength: { value: 5, message: 'Too long' },
  });
  expect(createRules({ required: false, pattern: '([0-9]' }, errors)).toEqual({});
});

it.each([
  ['+420', '601 234 567', '+420601 234 567'],
  ['+420', '+421901234567', '+421901234567'],
  ['+420', '00421901234567', '+421901234567'],
  ['+420', null, ''],
  ['+420', ' ', ''],
  [undefined, '601234567', ''],
])('joins %s and %s to "%s"', (dialCode, number, whole) => {
  expect(joinPhoneNumber(dialCode, number)).toBe(whole);
});

it.each([
  ['+353', '+353 85 123 4567', '85 123 4567'],
  ['+353', ' 00353 85 123 4567', '85 123 4567'],
  ['+353', '353 85 123 4567', '85 123 4567'],
  ['+353', '\u202d+353 85 123 4567\u202c', '85 123 4567'],
  ['+353', '00420 601 234 567', '00420 601 234 567'],
  // The town of Eger, Hungary.
  ['+36', '36 123 456', '36 123 456'],
  ['', '601 234 567', '601 234 567'],
])('takes %s off "%s"', (dialCode, number, rest) => {
  expect(withoutDialCode(number, dialCode)).toBe(rest);
});
