import { Logger } from 'core-utils';
import { type ComponentProps, type ReactNode, useEffect } from 'react';

import { Loaded, type LoadedQuery } from '../../molecules/Loaded';
import { readFormSchema } from './readFormSchema';

type Schema = NonNullable<ReturnType<typeof readFormSchema>>;

interface Props {
  query: LoadedQuery<unknown>;
  /** The form as the server describes it. */
  text?: string | null;
  options?: Parameters<typeof readFormSchema>[1];
  /** How crash reports call the form. */
  name: string;
  failure?: ComponentProps<typeof Loaded>['failure'];
  children: (schema: Schema) => ReactNode;
}

/** Draws a form as soon as the server has told what to ask for. One that can't be read counts as failed. */
export function ServerForm({ query, text, options, name, failure = 'button', children }: Props) {
  const schema = readFormSchema(text, options);
  const isUnreadable = query.data !== undefined && !schema;
  useEffect(() => {
    if (isUnreadable && text) Logger.sentry.captureMessage(`${name} - FormSchema is undefined`);
  }, [isUnreadable, text, name]);

  return (
    <Loaded query={{ ...query, data: schema, error: query.error ?? isUnreadable }} failure={failure}>
      {children}
    </Loaded>
  );
}
