import { prefetch, useUserLoginFormQuery, useUserRegistrationQuery } from 'core-api';

async function prefetchAuthQueries() {
  await Promise.all([prefetch(useUserLoginFormQuery), prefetch(useUserRegistrationQuery)]);
}

/** Loads the forms of sign-in and registration before they are opened. */
export const useAuthPrefetchQueries = () => prefetchAuthQueries;
