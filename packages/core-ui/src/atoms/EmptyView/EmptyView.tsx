import { useTranslation } from 'core-hooks';
import { FadeIn } from 'react-native-reanimated';

import { ABox } from '../Box';
import { Row } from '../Row';
import { Text } from '../Text';

export function EmptyView() {
  const { t } = useTranslation();
  return (
    <ABox wide align="center" justify="center" gap="s22" entering={FadeIn}>
      <Text fontSize="lg" fontWeight="heavy">
        {t('general.noResults')}
      </Text>
      <Row px="s24">
        <Text textAlign="center" m={0}>
          {t('general.noResultsPhrase')}
        </Text>
      </Row>
    </ABox>
  );
}
