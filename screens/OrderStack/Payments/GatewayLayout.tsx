import { useNavigationFooterHeight, useTranslation } from 'core-hooks';
import { Box, Button } from 'core-ui';
import type { ReactNode } from 'react';

interface Props {
  /** The provider's own view. */
  view?: ReactNode;
  title: ReactNode;
  pay: () => void;
  isBusy: boolean;
}

/** What all ways to pay have in common. */
export function GatewayLayout({ view, title, pay, isBusy }: Props) {
  const { t } = useTranslation();
  const { offset } = useNavigationFooterHeight('medium');
  return (
    <Box flex={1}>
      {view && <Box flex={1}>{view}</Box>}
      <Box flex={1} justify="flex-end">
        {title}
      </Box>
      <Box flex={1} justify="flex-end" px="s16" pb={offset}>
        <Box py="s16">
          <Button onPress={pay} isLoading={isBusy}>
            {t('general.pay')}
          </Button>
        </Box>
      </Box>
    </Box>
  );
}
