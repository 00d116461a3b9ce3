import { Device } from 'core-theme';
import { isObject } from 'core-utils';

/** Where a form keeps the server's id of the place that was picked in a field. */
export const createUnitIdKey = (name: string) => `${name}_unitId`;

const readPath = (values: unknown, path: string) =>
  path.split('.').reduce<unknown>((group, key) => (isObject(group) ? group[key] : undefined), values);

/** The id of the place picked in the field that another one depends on. */
export function getDependsOnValue(values: Record<string, unknown>, dependsOn?: string) {
  if (!dependsOn) return undefined;
  const unitId = readPath(values, createUnitIdKey(dependsOn));
  return typeof unitId === 'string' ? unitId : undefined;
}

/** The field beside an address line that a picked address fills in too. */
export function autocompleteKey(name: string, part: 'city' | 'postcode') {
  const [group] = name.split('.');
  return group === 'location' ? `location.${part}` : `${group}.location.${part}`;
}

/** The country in the same group as an address line. */
export const createCountryKey = (name: string) => name.replace(/[^.]+$/, 'countryIsoCode');

/**
 * The name of the field that `dependsOn` means. Schemas name it as seen from the field's own group ("region") or from a
 * group further out ("location.region").
 */
export function createDependsOnKey(name: string, dependsOn: string | undefined, isNestedForm: boolean) {
  if (!dependsOn) return undefined;
  const path = dependsOn.split('.');
  if (!isNestedForm) return path.at(-1);
  const groups = name.split('.').slice(0, -1);
  const shared = path.length > 1 ? groups.lastIndexOf(path[0] ?? '') : -1;
  return [...(shared < 0 ? groups : groups.slice(0, shared)), ...path].join('.');
}

/** The heights of the sheet in which a place is chosen. */
export const getSnapPoints = (name: string) => [Device.heightPercentage(name === 'postcode' ? 40 : 90)];
