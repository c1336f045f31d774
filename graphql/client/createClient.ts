import { ApolloClient, ApolloLink } from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';
import { PerformanceMonitoring } from '@/core/monitoring';
import { createCache } from '../cache';
import { batchLink, headersLink, LoggerLink, queryURLLink, retryLink, sessionLink, timeLimitLink } from './links';
import { onApolloError, reportLink } from './reports';

export const createClient = (onError = onApolloError) =>
  new ApolloClient({
    cache: createCache(),
    assumeImmutableResults: true,
    // Fields computed on the device fail without it, though the cache has their rules.
    localState: new LocalState(),
    // Else every refetch, further page and poll would show a screen as loading.
    defaultOptions: { watchQuery: { notifyOnNetworkStatusChange: false } },
    // Reports lie outside of the retry: an expired token that mends itself is no failure.
    link: ApolloLink.from([
      new ApolloLink(PerformanceMonitoring.apolloLinkRequestHandler),
      LoggerLink(),
      sessionLink,
      reportLink(onError),
      retryLink(),
      headersLink(),
      queryURLLink,
      timeLimitLink,
      batchLink(),
    ]),
  });
