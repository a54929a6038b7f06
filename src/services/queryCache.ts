import { QueryClient } from '@tanstack/react-query';

/** Fetched data, for as long as the app runs and the user is signed in. */
export const queryCache = new QueryClient({
  defaultOptions: {
    queries: {
      // No request asks the phone whether it is online: the request itself finds out.
      networkMode: 'always',
      refetchOnWindowFocus: false,
      retry: false,
    },
    mutations: { networkMode: 'always' },
  },
});
