import { type useFiltersQuery, useTranslation } from 'core-hooks';
import { Center, InfoPanelError, Link } from 'core-ui';
import { Logger } from 'core-utils';
import { type ReactNode, useEffect } from 'react';

interface Props<Content> {
  query: Pick<ReturnType<typeof useFiltersQuery>, 'filters' | 'isLoading' | 'error' | 'refetch'>;
  /** What the screen shows, once the listing has brought it. */
  content: Content | undefined;
  /** How many rows stand there until then. */
  rows?: number;
  /** What to report when the listing has filters, but not this one. */
  missing?: string;
  /** Takes back the choices that have left nothing, and whose chips would have come with the answer. */
  onReset?: () => void;
  children: (content: Content) => ReactNode;
}

function Nothing({ missing, onReset }: Pick<Props<unknown>, 'missing' | 'onReset'>) {
  const { t } = useTranslation();
  useEffect(() => {
    if (missing) Logger.sentry.captureMessage(missing);
  }, [missing]);
  return <InfoPanelError type="empty-listing" hideLogo onPress={onReset} buttonText={t('general.resetAll')} />;
}

/**
 * The states of a filter screen. A listing can come without the filter that was pressed, since each choice changes what
 * is left: then there is nothing to choose, which is no failure to the shopper.
 */
export function FilterContent<Content>({ query, content, rows, missing, onReset, children }: Props<Content>) {
  if (content !== undefined) return children(content);
  if (query.isLoading) return <Link.Skeletons length={rows} />;
  return (
    <Center flex={1}>
      {query.error ? (
        <InfoPanelError hideLogo error={query.error} onPress={query.refetch} />
      ) : (
        <Nothing missing={query.filters.length > 0 ? missing : undefined} onReset={onReset} />
      )}
    </Center>
  );
}
