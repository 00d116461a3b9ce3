import type { useFiltersQuery } from 'core-hooks';
import { Center, InfoPanelError, Link } from 'core-ui';
import type { ReactNode } from 'react';

interface Props<Content> {
  query: Pick<ReturnType<typeof useFiltersQuery>, 'isLoading' | 'error' | 'refetch'>;
  /** What the screen shows, once the listing has brought it. */
  content: Content | undefined;
  /** How many rows stand there until then. */
  rows?: number;
  children: (content: Content) => ReactNode;
}

/**
 * The states of a filter screen. A listing can come without the filter that was pressed, since each choice changes what
 * is left: then there is nothing to choose, which is no failure.
 */
export function FilterContent<Content>({ query, content, rows, children }: Props<Content>) {
  if (content !== undefined) return children(content);
  if (query.isLoading) return <Link.Skeletons length={rows} />;
  return (
    <Center flex={1}>
      {query.error ? (
        <InfoPanelError error={query.error} onPress={query.refetch} />
      ) : (
        <InfoPanelError type="empty-listing" hideLogo />
      )}
    </Center>
  );
}
