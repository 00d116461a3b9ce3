import { ConsentEvent } from 'core-api';
import { Box, Divider, Terms } from 'core-ui';
import { useFormContext, useWatch } from 'react-hook-form';

import { readConsents } from './addressInputs';

/** What the shop asks for with an order. The answers are values of the form around it. */
export function Consents() {
  const { setValue } = useFormContext();
  const consents: unknown = useWatch({ name: 'consents' });
  return (
    <>
      <Box p="s16" bg="surface.light">
        <Terms
          event={ConsentEvent.AnonymousOrder}
          inverted
          terms={readConsents(consents)}
          onPressCheck={(versionId, isChecked) =>
            setValue('consents', { ...Object(consents), [versionId]: String(isChecked) })
          }
        />
      </Box>
      <Divider />
    </>
  );
}
