/*
 * Shows the code entry in its four states with different waits for a new code. Where typing is
 * possible, 123456 is accepted and other full codes are refused.
 */
import { useEffect, useRef, useState } from 'react';

import { Box } from '../../atoms/Box';
import { ConfirmationCode, type ConfirmationCodeHandle, type ConfirmationCodeState } from './ConfirmationCode';

function Example({ state, wait }: { state: ConfirmationCodeState; wait: number }) {
  const entry = useRef<ConfirmationCodeHandle>(null);
  // Kept in state so that a new rendering does not push the time further away.
  const [resend] = useState(() => new Date(Date.now() + wait * 1000).toISOString());
  // The state is set through the handle, which exists once the entry is mounted.
  useEffect(() => entry.current?.setState(state), [state]);
  return (
    <ConfirmationCode
      ref={entry}
      count={6}
      resend={resend}
      onComplete={() => entry.current?.setState(entry.current.getValue() === '123456' ? 'success' : 'error')}
    />
  );
}

export default () => (
  <Box gap="s48" pt="s24">
    <Example state="idle" wait={45} />
    <Example state="error" wait={0} />
    <Example state="loading" wait={10} />
    <Example state="success" wait={10} />
  </Box>
);
