import { Loaded, type LoadedQuery } from './Loaded';

interface Props {
  query: LoadedQuery<unknown> & { isFetchNextPageError: boolean; fetchNextPage: () => unknown };
}

/** The end of a list whose next page didn't come, with a second attempt. */
export const FailedPage = ({ query }: Props) =>
  query.isFetchNextPageError ? (
    <Loaded
      query={{ ...query, data: undefined, refetch: () => query.fetchNextPage() }}
      skeleton={null}
      failure="button"
    >
      {() => null}
    </Loaded>
  ) : null;
