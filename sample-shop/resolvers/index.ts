import type { IFieldResolver } from '@graphql-tools/utils';

import type { Context } from '../context';

/** Resolvers by type and field, the form that every file of this folder exports. */
export type Resolvers = Record<string, Record<string, IFieldResolver<never, Context>>>;

/** One file a subject; several of them may fill the same type, such as `Query`. */
const subjects: Resolvers[] = [];

export const resolvers = subjects.reduce<Resolvers>((all, subject) => {
  for (const [type, fields] of Object.entries(subject)) all[type] = { ...all[type], ...fields };
  return all;
}, {});
