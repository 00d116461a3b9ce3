import { useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { removeAllFilters, toFiltersStack, useFiltersStore } from 'core-stores';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Text } from '../../atoms/Text';
import type { ActiveFilterItems } from './chips';
import { useBusyUntil } from './useBusyUntil';

export function ActiveFiltersReset({ data, stack }: { data: ActiveFilterItems; stack: StackName }) {
  const { t } = useTranslation();
  const [isResetting, startResetting] = useBusyUntil(data, stack);
  const reset = () => {
    const { dispatch, filtersMap } = useFiltersStore.getState()[toFiltersStack(stack)];
    if (filtersMap.size > 0) startResetting();
    removeAllFilters(dispatch);
  };
  if (isResetting) return <ActivityIndicator />;
  return (
    <PressableOpacity onPress={reset} py="s12">
      <Text fontSize="2xs" textDecoration="underline" m={0}>
        {t('general.resetAll')}
      </Text>
    </PressableOpacity>
  );
}
