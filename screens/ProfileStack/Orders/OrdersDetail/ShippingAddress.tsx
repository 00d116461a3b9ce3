import type { AddressDataFragment } from 'core-api';
import { Box, Divider, Text } from 'core-ui';

/** Both or nothing: half a name or place would mislead. */
const both = (first?: string | null, second?: string | null) => (first && second ? `${first} ${second}` : null);

export function ShippingAddress(address: AddressDataFragment) {
  const lines = {
    company: address.company,
    name: both(address.firstName, address.lastName),
    phone: address.phone,
    // A store's address has the number in its street.
    street: both(address.street, address.streetNumber) ?? address.street,
    city: both(address.postcode, address.city),
    note: address.note,
  };
  return (
    <>
      <Box bg="surface.light" p="s16" gap="s4">
        {Object.entries(lines).map(([key, line]) =>
          line ? (
            <Text key={key} m={0}>
              {line}
            </Text>
          ) : null,
        )}
      </Box>
      <Divider />
    </>
  );
}
