import { SizeKind } from 'core-api';
import { Config } from 'core-config';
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
  const isEverybody = tab.key === SizeKind.Unisex;
  useUserStore.getState().setGender(isEverybody && Config.IS_TROVANA ? null : tab.key);
}
