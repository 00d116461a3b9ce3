import type { ImageSourcePropType } from 'react-native';
import { type FlagDrawing, type FlagRecord, flagSvgs } from './flagSvgs';

export const getFlagObjectByCode = (code: string): FlagRecord | undefined =>
  flagSvgs.find((record) => record.code === code);

/** The flag of a country code, or of the country whose code begins a currency's ("USD"). */
export function getFlagByDollarCode(id: string): FlagDrawing | ImageSourcePropType | null {
  const record = getFlagObjectByCode(id === 'ANG' ? 'NL' : id.slice(0, 2));
  return record ? (record.component ?? record.img) : null;
}
