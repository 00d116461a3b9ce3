import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';

import { Box } from '../../atoms/Box';
import { OpenStore } from '../../atoms/OpenStore';
import { Row } from '../../atoms/Row';
import { Glyph } from '../../atoms/Svg/Glyph';
import { Text } from '../../atoms/Text';

/** A clock with an arrow around it. */
const UpdateIcon = () => (
  <Glyph
    width={spacing.s60}
    height={spacing.s60}
    viewBox="0 0 24 24"
    d="M21 10.12h-6.78l2.74-2.82a7 7 0 0 0-9.88-.1 6.9 6.9 0 0 0 0 9.79 7.02 7.02 0 0 0 9.88 0A6.7 6.7 0 0 0 19 12.1h2a8.9 8.9 0 0 1-2.64 6.29 9.05 9.05 0 0 1-12.72 0 8.84 8.84 0 0 1-.02-12.58 8.98 8.98 0 0 1 12.65 0L21 3zM12.5 8v4.25l3.5 2.08-.72 1.21L11 13V8z"
  />
);

/** The server no longer talks to this version of the app. */
export function UnsupportedVersionError() {
  const { t } = useTranslation();
  return (
    <Box wide px="s16" pt="s32" align="center">
      <UpdateIcon />
      <Box h="s32" />
      <Text fontSize="md" fontWeight="heavy" textAlign="center" textTransform="uppercase">
        {t('general.errors.version.title', { version: Config.VERSION })}
      </Text>
      <Row pt="s16" px="s30">
        <Text fontSize="xs" fontWeight="medium" textAlign="center" color="textBody">
          {t('general.errors.version.subtitle')}
        </Text>
      </Row>
      <Box pt="s32">
        <OpenStore />
      </Box>
    </Box>
  );
}
