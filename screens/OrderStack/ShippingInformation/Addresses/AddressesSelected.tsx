import type { AddressDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { AddressInfo, Box, PressableOpacity, Row, Text, testID } from 'core-ui';

interface Props {
  address?: AddressDataFragment;
  error?: string;
  open: () => void;
}

/** The chosen address. A press offers the others. */
export function AddressesSelected({ address, error, open }: Props) {
  const { t } = useTranslation();
  return (
    <Box gap="s8">
      <PressableOpacity
        onPress={open}
        borderWidth="s1"
        borderColor={error ? 'status.error' : 'primary.base'}
        borderRadius="r8"
        p="s16"
        testID={testID.order.selectedAddress}
      >
        <Row justify="space-between" gap="s16">
          <Box flex={1}>{address ? <AddressInfo {...address} /> : <AddressInfo.EmptyAddress />}</Box>
          <Text fontSize="2xs" m={0} textDecoration="underline">
            {t('general.edit')}
          </Text>
        </Row>
      </PressableOpacity>
      {error ? (
        <Text fontSize="2xs" color="status.error" m={0} accessibilityRole="alert">
          {error}
        </Text>
      ) : null}
    </Box>
  );
}
