import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { Box, Divider, Row, Switch, Text } from 'core-ui';
import type { TextKey } from 'locales';

interface Props {
  title?: TextKey;
  /** For a section that the shopper can do without. */
  choice?: { label: TextKey; isOn: boolean; toggle: (isOn: boolean) => void };
}

/** Stays in sight while its section is filled in. */
export function SectionHeader({ title, choice }: Props) {
  const { t } = useTranslation();
  return (
    <Box bg="backgroundLight">
      <Row align="center" justify="space-between" gap="s16" py="s14" px="s16">
        <Box flexShrink={1} gap="s4">
          <Text
            fontSize="xs"
            fontWeight="heavy"
            m={0}
            textTransform={Config.IS_LUMISSE ? 'none' : 'uppercase'}
            accessibilityRole="header"
          >
            {title && t(title)}
          </Text>
          {choice && (
            <Text fontSize="2xs" m={0}>
              {t(choice.label)}
            </Text>
          )}
        </Box>
        {choice && <Switch value={choice.isOn} onValueChange={choice.toggle} accessibilityLabel={t(choice.label)} />}
      </Row>
      <Divider />
    </Box>
  );
}
