import { Config } from 'core-config';
import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';

import { Box } from '../../atoms/Box';
import { GlyphIcon } from '../../atoms/GlyphIcon';
import { OpenStore } from '../../atoms/OpenStore';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';

/** The server no longer talks to this version of the app. */
export function UnsupportedVersionError() {
  const { t } = useTranslation();
  return (
    <Box wide px="s16" pt="s32" align="center">
      <GlyphIcon name="update" size={spacing.s60} />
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
