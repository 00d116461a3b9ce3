/*
 * Shows a bar while loading, then the given count followed by a translated word.
 */
import { useTranslation } from 'core-hooks';
import { Text } from 'core-ui';

import { Bar } from './Bar';

interface Props {
  isLoading: boolean;
  count: number;
}

export function Header({ isLoading, count }: Props) {
  const { t } = useTranslation();
  if (isLoading) return <Bar w="30%" h="s18" />;
  return (
    <Text fontSize="xs" fontWeight="medium" m={0}>
      {count} {t('general.variants')}
    </Text>
  );
}
