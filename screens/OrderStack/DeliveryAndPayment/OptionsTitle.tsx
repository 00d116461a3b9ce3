import { useTranslation } from 'core-hooks';
import { PressableOpacity, Text } from 'core-ui';

import { SectionHeader } from '../SectionHeader';

interface Props {
  title: string;
  /** Offers all options again in place of the chosen one. */
  edit?: () => void;
}

/** Heads a choice of the delivery step. */
export function OptionsTitle({ title, edit }: Props) {
  const { t } = useTranslation();
  return (
    <SectionHeader
      title={title}
      accessory={
        edit && (
          <PressableOpacity onPress={edit} hitSlop={14} accessibilityLabel={`${t('general.edit')}: ${title}`}>
            <Text fontSize="xs" m={0} textDecoration="underline">
              {t('general.edit')}
            </Text>
          </PressableOpacity>
        )
      }
    />
  );
}
