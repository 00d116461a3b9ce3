import { SizeKind } from 'core-api';
import { byBrand, Config } from 'core-config';
import { useUserStore } from 'core-stores';
import { testID } from 'core-ui';

const { all, men, women, kids } = testID.shopping.tabs;

/** The tabs in the order of the shop's menu. */
export const GENDER_TABS = [
  { key: SizeKind.Unisex, testID: all },
  { key: SizeKind.Men, testID: men },
  { key: SizeKind.Women, testID: women },
  ...(Config.IS_TROVANA ? [{ key: SizeKind.Kids, testID: kids }] : []),
];

/** What the tab for everybody stores. */
const EVERYBODY = byBrand({ trovana: null, lumisse: SizeKind.Unisex });

/** A choice that this brand has no tab for counts as none. */
export const findTab = (gender: SizeKind | null) =>
  Math.max(
    0,
    GENDER_TABS.findIndex(({ key }) => key === gender),
  );

/** The open tab is the shopper's own choice, which the home page and the profile follow as well. */
export function onIndexChange(index: number) {
  const tab = GENDER_TABS[index];
  if (!tab) return;
  useUserStore.getState().setGender(tab.key === SizeKind.Unisex ? EVERYBODY : tab.key);
}
