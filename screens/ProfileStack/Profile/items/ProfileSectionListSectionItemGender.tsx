/*
 * Draws the choices side by side and keeps the chosen one in the user store.
 */
import { SizeKind } from 'core-api';
import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { useUserStore } from 'core-stores';
import { Row } from 'core-ui';

import { GenderSetting } from './GenderSetting';

/**
 * Built once, when the module loads. The labels stay literal types, as they are translation keys.
 */
const CHOICES = [
  { label: 'general.men', value: SizeKind.Men },
  { label: 'general.women', value: SizeKind.Women },
  ...(Config.IS_TROVANA ? [{ label: 'general.kids', value: SizeKind.Kids } as const] : []),
] as const;

/** Whose clothes the home page begins with. A press on the chosen one takes the choice back. */
export function ProfileSectionListSectionItemGender() {
  const { t } = useTranslation();
  // With Men stored, a press on Women stores Women, and a press on Men stores null, which selects
  // none.
  const gender = useUserStore.use.gender();
  const setGender = useUserStore.use.setGender();
  return (
    <Row pt="s24" gap="s8">
      {CHOICES.map(({ label, value }) => (
        <GenderSetting
          key={value}
          title={t(label)}
          isSelected={gender === value}
          onPress={() => setGender(gender === value ? null : value)}
        />
      ))}
    </Row>
  );
}
