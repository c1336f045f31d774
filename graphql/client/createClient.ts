import { ApolloClient, ApolloLink } from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';
import { PerformanceMonitoring } from '@/core/monitoring';
import { createCache } from '../cache';
import {
  batchLink,
  brokenResponseLink,
  headersLink,
  LoggerLink,
  ownChangesLink,
  queryURLLink,
  retryLink,
  sessionLink,
  timeLimitLink,
} from './links';
import { onApolloError, reportLink } from './reports';

export const createClient = (onError = onApolloError) =>
  new ApolloClient({
    cache: createCache(),
    assumeImmutableResults: true,
    // `@client` fields fail without this, even though the cache has their `read` functions.
    localState: new LocalState(),
    // Otherwise every refetch, `fetchMore` and poll would put the screen into its loading state.
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
    // The report link comes before the retry link, so a 401 that a token refresh fixes isn't reported.
    link: ApolloLink.from([
      new ApolloLink(PerformanceMonitoring.apolloLinkRequestHandler),
      LoggerLink(),
      sessionLink,
      reportLink(onError),
      ownChangesLink(),
      retryLink(),
      headersLink(),
      queryURLLink,
      timeLimitLink,
      brokenResponseLink,
      batchLink(),
    ]),
  });
