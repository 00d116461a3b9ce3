import { useTranslation } from 'core-hooks';

/** What readers of the screen say to a reduced price and the full one: two prices in a row would mean nothing. */
export function useSaleLabel() {
  const { t } = useTranslation();
  return (...prices: string[]) => [t('general.sale'), ...prices].filter(Boolean).join(', ');
}
