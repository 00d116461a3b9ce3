import type { SizeGroups } from 'core-hooks';

/** One tab a size system, in the map's order. */
export const useCreateTabs = (sizes: SizeGroups) => [...sizes.keys()].map((name) => ({ key: name, title: name }));
