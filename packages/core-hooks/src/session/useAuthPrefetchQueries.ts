import { gqlClient, queryClient, useUserLoginFormQuery, useUserRegistrationQuery } from 'core-api';

async function prefetchAuthQueries() {
  await Promise.all([
    queryClient.prefetchQuery({
      queryKey: useUserLoginFormQuery.getKey(),
      queryFn: useUserLoginFormQuery.fetcher(gqlClient),
    }),
    queryClient.prefetchQuery({
      queryKey: useUserRegistrationQuery.getKey(),
      queryFn: useUserRegistrationQuery.fetcher(gqlClient),
    }),
  ]);
}

/** Loads the forms of sign-in and registration before they are opened. */
export const useAuthPrefetchQueries = () => prefetchAuthQueries;
