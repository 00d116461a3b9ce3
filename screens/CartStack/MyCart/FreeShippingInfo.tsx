import type { GiftThresholdDataFragment } from 'core-api';
import { Box, Stepper, Text } from 'core-ui';
import { compositionKey, formatCurrency } from 'core-utils';

function Line({ amountLeft, textApplied, textNotApplied }: GiftThresholdDataFragment) {
  const isReached = amountLeft?.amount === 0;
  return (
    <Text fontSize="2xs" color="textBody" textAlign="center" m={0}>
      {isReached ? textApplied : textNotApplied}
      {!isReached && amountLeft && (
        <>
          {': '}
          <Text fontSize="2xs" fontWeight="heavy" color="textBody">
            {formatCurrency(amountLeft.amount, amountLeft.currency)}
          </Text>
        </>
      )}
    </Text>
  );
}

/** What the next gifts of the cart are, free shipping first, and what they still need. */
export function FreeShippingInfo({ freeShippingInfo }: { freeShippingInfo: GiftThresholdDataFragment[] }) {
  if (freeShippingInfo.length === 0) return null;
  const entries = freeShippingInfo.map(({ id, amountFrom, amountLeft }) => ({
    amountFrom: amountFrom?.amount ?? 0,
    amountLeft: amountLeft?.amount ?? 0,
    icon: id === 'free-shipping' ? ('car' as const) : ('cart' as const),
  }));
  return (
    <Box px="s16" py="s20" gap="s12">
      <Stepper data={entries} />
      <Box gap="s4">
        {freeShippingInfo.map((threshold, index) => (
          <Line key={compositionKey(threshold.id, index)} {...threshold} />
        ))}
      </Box>
    </Box>
  );
}
