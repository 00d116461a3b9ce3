import { gqlClient, useUserLoginFormQuery } from 'core-api';
import type { AuthRedirect } from 'core-navigation';
import { Box, ServerForm } from 'core-ui';

import { Form } from './Form';

/** The form stays the same while the app runs. */
export const ONCE_A_START = { gcTime: Number.POSITIVE_INFINITY, staleTime: Number.POSITIVE_INFINITY };

/** As high as the form, or the buttons below it would move away from under a finger. */
const ROOM = 236;

export function LoginForm({ redirect }: { redirect?: AuthRedirect }) {
  const query = useUserLoginFormQuery(gqlClient, undefined, ONCE_A_START);
  return (
    <Box minH={ROOM}>
      <ServerForm query={query} text={query.data?.formSchema?.login} name="LoginForm">
        {(schema) => <Form {...schema} redirect={redirect} />}
      </ServerForm>
    </Box>
  );
}
