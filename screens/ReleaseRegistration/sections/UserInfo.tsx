import type { SizeDataFragment } from 'core-api';
import { useStackReleases, useTranslation } from 'core-hooks';
import type { RegistrationSize } from 'core-stores';
import { Box, CardEditable, Row, Skeleton } from 'core-ui';
import { isString } from 'core-utils';

import { ShippingAddress } from './ShippingAddress';
import { UnservedCountry } from './UnservedCountry';

interface Props {
  releaseId: string;
  size: RegistrationSize;
  /** Missing while the release loads. */
  sizes?: SizeDataFragment[];
  shippingAddress?: Record<string, unknown>;
}

/** As the release has it now: sizes can change until somebody registers. */
function findValue({ id, unit }: RegistrationSize, sizes: SizeDataFragment[]) {
  const size: Record<string, unknown> | undefined = sizes.find((candidate) => candidate.id === id);
  const value = size?.[unit];
  return isString(value) ? value : undefined;
}

export function UserInfo({ releaseId, size, sizes, shippingAddress }: Props) {
  const { t } = useTranslation();
  const { goSelectSize, goShippingAddress } = useStackReleases();
  const value = sizes && findValue(size, sizes);
  return (
    <Box gap="s16">
      <CardEditable
        title={t('general.size')}
        subtitle={t('screens.releaseRegistration.selectSize')}
        onPress={() => goSelectSize(releaseId, true)}
      >
        {sizes ? (
          value && (
            <Row gap="s4">
              <CardEditable.Title>{size.unit.toUpperCase()}</CardEditable.Title>
              <CardEditable.Title>{value}</CardEditable.Title>
            </Row>
          )
        ) : (
          <Skeleton w="s60" h="s16" />
        )}
      </CardEditable>
      <CardEditable
        title={t('general.shippingAddress')}
        subtitle={t('screens.releaseRegistration.addYourShippingAddress')}
        onPress={() => goShippingAddress(releaseId)}
      >
        {shippingAddress && <ShippingAddress shippingAddress={shippingAddress} />}
      </CardEditable>
      <UnservedCountry isoCode={shippingAddress?.countryIsoCode} />
    </Box>
  );
}
