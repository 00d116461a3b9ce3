import { useUserStore } from 'core-stores';

export const useIsUserAuthenticated = () => useUserStore.use.authState() === 'authenticated';
