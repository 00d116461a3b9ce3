import { duration } from 'core-theme';
import { compositionKey } from 'core-utils';
import { FadeIn, LinearTransition } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { Warning } from '../../molecules/Warning';

interface CartWarning {
  message?: unknown;
}

const CartWarningRow = ({ message, index }: CartWarning & { index: number }) =>
  typeof message === 'string' ? (
    <ABox entering={FadeIn.delay(index * duration.d200)} layout={LinearTransition.springify()}>
      <Warning type="error" message={message} />
    </ABox>
  ) : null;

/** What keeps a cart from being ordered. The warnings come one after another. */
export const CartWarnings = ({ warnings }: { warnings: CartWarning[] }) =>
  warnings.length === 0 ? null : (
    <Box gap="s16">
      {warnings.map(({ message }, index) => (
        <CartWarningRow key={compositionKey('warning', index)} message={message} index={index} />
      ))}
      <Divider />
    </Box>
  );
