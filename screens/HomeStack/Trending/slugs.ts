/*
 * Takes links apart into the slugs of place and group; a missing place gives '', a missing group
 * `undefined`.
 */
import type { LinkDataFragment } from 'core-api';

type Link = Pick<LinkDataFragment, 'deeplink'> | null | undefined;

export const getPath = (link: Link) => link?.deeplink?.link ?? '';

/** Links to a chart read "trending/PLACE/GROUP". */
export const getPlaceSlug = (path: string) => path.split('/')[1] ?? '';
export const getGroupSlug = (link: Link) => getPath(link).split('/')[2];
