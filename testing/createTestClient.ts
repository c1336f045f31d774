import { ApolloClient, ApolloLink } from '@apollo/client';
import { LocalState } from '@apollo/client/local-state';
import { print } from 'graphql';
import { from } from 'rxjs';
import { apiGraphQLURL, restApiClient } from '@/core/rest';
import { createCache } from '@/graphql/cache';

/** Sends its operations through the REST client, because the page of the tests has no `fetch`. */
export const createTestClient = () =>
  new ApolloClient({
    cache: createCache(),
    assumeImmutableResults: true,
    localState: new LocalState(),
    link: new ApolloLink(({ operationName, query, variables }) =>
      from(
        restApiClient.client
          .post(apiGraphQLURL, { operationName, query: print(query), variables })
          .then(({ data }) => data),
      ),
    ),
  });
