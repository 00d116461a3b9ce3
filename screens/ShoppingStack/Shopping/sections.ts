import { isLink, type LinkDataFragment, type MenuQuery, type MenuSectionDataFragment } from 'core-api';
import { nonNullableArray } from 'core-utils';

interface Row {
  id?: string | null;
  title: string;
  link: LinkDataFragment;
}

interface MenuTab {
  title: string;
  sections: (Row & { contents: Row[] })[];
}

/** What can neither be read nor followed is no row. */
const createRow = ({
  id,
  label,
  link,
}: {
  id?: string | null;
  label?: string | null;
  link?: LinkDataFragment | null;
}) => (label && isLink(link) ? [{ id: id ?? label, title: label, link }] : []);

const createSection = ({ label, link, groups }: MenuSectionDataFragment) =>
  groups
    ? createRow({ label, link }).map((section) => ({
        ...section,
        contents: groups.flatMap((group) => group?.items ?? []).flatMap((item) => (item ? createRow(item) : [])),
      }))
    : [];

/** One tab an entry of the menu, title and page both: their order says whose they are. */
export const createSections = (menu: MenuQuery['menu']): MenuTab[] =>
  (menu ?? []).map((gender) => ({
    title: gender?.label ?? '',
    sections: gender?.label && nonNullableArray(gender.sections) ? gender.sections.flatMap(createSection) : [],
  }));
