import { gqlClient, useManufacturersQuery } from 'core-api';
import { isString } from 'core-utils';

/** All brands of the shop that can be shown and opened. */
export const useManufacturers = () =>
  useManufacturersQuery(gqlClient, undefined, {
    select: ({ manufacturers }) =>
      (manufacturers ?? []).flatMap(({ id, name }) => (isString(id) && isString(name) ? [{ id, name }] : [])),
  });
