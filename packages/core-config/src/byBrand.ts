import { Config } from './config';

export type Brand = typeof Config.APP;

/** The running brand's value. A brand that is added compiles only once each of these choices has its value. */
export const byBrand = <const Value>(values: Record<Brand, Value>): Value => values[Config.APP];
