import { useTranslation } from 'core-hooks';
import { ActivityIndicator, Button, Center, readFormSchema } from 'core-ui';
import { Logger } from 'core-utils';
import { type ReactNode, useEffect } from 'react';

type Schema = NonNullable<ReturnType<typeof readFormSchema>>;

interface Props {
  query: { isPending: boolean; isFetching: boolean; isError: boolean; refetch: () => unknown };
  /** The form as the server describes it. */
  text?: string | null;
  options?: Parameters<typeof readFormSchema>[1];
  /** How crash reports call the form. */
  name: string;
  children: (schema: Schema) => ReactNode;
}

/** As high as the form of the sign-in, or the buttons below it would move away from under a finger. */
const ROOM = 236;

/** Draws a form as soon as the server has told what to ask for. */
export function ServerForm({ query, text, options, name, children }: Props) {
  const { t } = useTranslation();
  const schema = readFormSchema(text, options);
  const isUnreadable = Boolean(text) && !schema;
  useEffect(() => {
    if (isUnreadable) Logger.sentry.captureMessage(`${name} - FormSchema is undefined`);
  }, [isUnreadable, name]);

  if (schema) return children(schema);
  if (query.isPending)
    return (
      <Center flex={1} minH={ROOM}>
        <ActivityIndicator />
      </Center>
    );
  if (!query.isError) return null;
  return (
    <Center flex={1} minH={ROOM}>
      <Button size="md" variant="solidGrey" fullWidth={false} isLoading={query.isFetching} onPress={query.refetch}>
        {t('general.tryAgain')}
      </Button>
    </Center>
  );
}
