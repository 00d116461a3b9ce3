import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { PressableOpacity, Row, Text } from 'core-ui';

interface Props {
  title: string;
  /** Offers all options again in place of the chosen one. */
  edit?: () => void;
}

/** The heading of a section of the delivery step. */
export function OptionsTitle({ title, edit }: Props) {
  const { t } = useTranslation();
  return (
    <Row align="center" justify="space-between" gap="s16" py="s14" px="s16">
      <Text
        flexShrink={1}
        fontSize="xs"
        fontWeight="heavy"
        m={0}
        textTransform={Config.IS_LUMISSE ? 'none' : 'uppercase'}
        accessibilityRole="header"
      >
        {title}
      </Text>
      {edit && (
        <PressableOpacity onPress={edit} hitSlop={14} accessibilityLabel={`${t('general.edit')}: ${title}`}>
          <Text fontSize="xs" m={0} textDecoration="underline">
            {t('general.edit')}
          </Text>
        </PressableOpacity>
      )}
    </Row>
  );
}
