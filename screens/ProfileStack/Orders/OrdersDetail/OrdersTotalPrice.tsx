import type { OrderDetailDataFragment } from 'core-api';
import { useDownloadFile, useTranslation } from 'core-hooks';
import { Box, Button, Divider } from 'core-ui';

import { logClick } from '../../logClick';
import { OrdersSectionTitle } from './OrdersSectionTitle';
import { prepareMoney } from './prepareMoney';

export function OrdersTotalPrice({ id, invoiceUrl, prices }: OrderDetailDataFragment) {
  const { t } = useTranslation();
  const [downloadFile, isDownloading] = useDownloadFile();
  const download = (url: string) => {
    // The address opens the invoice to anybody who has it: it goes nowhere else.
    logClick({ activity: 'download_invoice', area: 'order_detail' });
    void downloadFile(url, `invoice-${id}.pdf`);
  };
  return (
    <>
      <OrdersSectionTitle title={t('general.totalPrice')} value={prepareMoney(prices?.total)} />
      {invoiceUrl && (
        <>
          <Box bg="surface.light" p="s16">
            <Button variant="solidGrey" onPress={() => download(invoiceUrl)} isLoading={isDownloading}>
              {t('screens.orders.detail.downloadTheInvoice')}
            </Button>
          </Box>
          <Divider />
        </>
      )}
    </>
  );
}
