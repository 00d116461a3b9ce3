import { useTranslation } from 'core-hooks';
import { Box, Row, Text } from 'core-ui';

export function ProductDetail({ description }: { description?: string | null }) {
  const { t } = useTranslation();
  return description ? (
    <Box px="s16" pt="s24" gap="s16">
      <Text fontSize="md" fontWeight="bold" m={0} accessibilityRole="header">
        {t('screens.raffleDetail.productDetail')}
      </Text>
      <Text color="textBody" m={0}>
        {description}
      </Text>
    </Box>
  ) : null;
}

export function ProductCode({ code }: { code?: string | null }) {
  const { t } = useTranslation();
  return (
    <Row px="s16" pt="s40" pb="s24" gap="s8" wrap="wrap">
      <Text fontSize="md" fontWeight="medium" m={0}>
        {`${t('screens.raffleDetail.productCode')}:`}
      </Text>
      <Text fontSize="md" color="textBody" m={0}>
        {code}
      </Text>
    </Row>
  );
}
