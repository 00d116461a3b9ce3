import type { CustomizationDataFragment } from 'core-api';
import type { SelectListItem } from 'core-ui';

export interface Print {
  number: string;
  name: string;
}

type Players = NonNullable<CustomizationDataFragment['options']>['items'];

/** The shop's players as options of a list. The number leads in their ids, since only names can hold a "_". */
export const createPlayerOptions = (players: Players): SelectListItem[] =>
  (players ?? []).map(({ name, number }) => ({
    id: `${number}_${name}`,
    title: `${number} ${name}`,
    unitId: `${name}_${number}`,
  }));

export function readPlayerId(id: string): Print {
  const end = id.indexOf('_');
  return { number: id.slice(0, end), name: id.slice(end + 1) };
}
