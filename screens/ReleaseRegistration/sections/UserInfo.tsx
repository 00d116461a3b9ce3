import type { SizeDataFragment } from 'core-api';
import { useStackReleases, useTranslation } from 'core-hooks';
import type { RegistrationSize } from 'core-stores';
import { Box, CardEditable, Row } from 'core-ui';
import { isString } from 'core-utils';

import { ShippingAddress } from './ShippingAddress';

interface Props {
  releaseId: string;
  size: RegistrationSize;
  sizes?: SizeDataFragment[] | null;
  shippingAddress?: Record<string, unknown>;
}

/** As the release has it now: sizes can change until somebody registers. */
function findValue({ id, unit }: RegistrationSize, sizes: Props['sizes']) {
  const size: Record<string, unknown> | undefined = sizes?.find((candidate) => candidate.id === id);
  const value = size?.[unit];
  return isString(value) ? value : undefined;
}

export function UserInfo({ releaseId, size, sizes, shippingAddress }: Props) {
  const { t } = useTranslation();
  const { goSelectSize, goShippingAddress } = useStackReleases();
  const value = findValue(size, sizes);
  return (
    <Box gap="s16">
      <CardEditable
        title={t('general.size')}
        subtitle={t('screens.releaseRegistration.selectSize')}
        onPress={() => goSelectSize(releaseId, true)}
      >
        {value && (
          <Row gap="s4">
            <CardEditable.Title>{size.unit.toUpperCase()}</CardEditable.Title>
            <CardEditable.Title>{value}</CardEditable.Title>
          </Row>
        )}
      </CardEditable>
      <CardEditable
        title={t('general.shippingAddress')}
        subtitle={t('screens.releaseRegistration.addYourShippingAddress')}
        onPress={() => goShippingAddress(releaseId)}
      >
        {shippingAddress && <ShippingAddress shippingAddress={shippingAddress} />}
      </CardEditable>
    </Box>
  );
}
