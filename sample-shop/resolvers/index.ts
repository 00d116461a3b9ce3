import type { Context } from '../context';
import { account } from './account';
import { club } from './club';
import { forms } from './forms';

/** Resolvers by type and field, the form that every file of this folder exports. */
export type Resolvers = Record<string, Record<string, (source: never, input: never, context: Context) => unknown>>;

/** One file a subject; several of them may fill the same type, such as `Query`. */
const subjects: Resolvers[] = [account, club, forms];

export const resolvers = subjects.reduce<Resolvers>((all, subject) => {
  for (const [type, fields] of Object.entries(subject)) all[type] = { ...all[type], ...fields };
  return all;
}, {});
