import { useTranslation } from 'core-hooks';
import { Box, Divider, Row, Text } from 'core-ui';

/** Like the frames of the fields: the second brand's usual lines can hardly be seen on white. */
const Line = () => (
  <Box flex={4}>
    <Divider bg="inputBorder" />
  </Box>
);

export function OrDivider() {
  const { t } = useTranslation();
  return (
    <Row wide align="center" px="s16">
      <Line />
      <Box flexGrow={1} px="s8" align="center">
        <Text fontSize="2xs" fontWeight="heavy" textTransform="uppercase" m={0}>
          {t('general.or')}
        </Text>
      </Box>
      <Line />
    </Row>
  );
}
