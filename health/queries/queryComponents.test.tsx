/*
 * Checks that a query component goes on loading while the pages it gets are empty. A link answers
 * the requests from a fixed list of pages and records the cursor of each one. The rendered text
 * then shows where the skipping ended, and the cursors show how many pages were requested.
 */
import { ApolloClient, ApolloLink, Observable } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { render, screen } from '@testing-library/react';
import { createCache } from '@/graphql/cache';
import { GetObservationConnectionsByTypeQuery } from '@/graphql/sharedQueries';
import { createQueryComponent } from './queryComponents';

/**
 * A null cursor marks the last page. The cursor is part of the item ids, so items of different
 * pages stay distinct in the cache.
 */
const page = (items: number, endCursor: string | null) => ({
  patient: {
    __typename: 'Patient',
    id: 'maya',
    observationsConnection: {
      __typename: 'ObservationsConnection',
      edges: Array.from({ length: items }, (_, index) => ({
        __typename: 'ObservationEdge',
        node: {
          __typename: 'Observation',
          id: `${endCursor}-${index}`,
          resourceType: 'Observation',
          code: null,
          effectiveDateTime: null,
          valueQuantity: null,
          meta: null,
        },
      })),
      pageInfo: { __typename: 'PageInfo', endCursor, hasNextPage: endCursor !== null },
    },
  },
});

const Observations = createQueryComponent(
  GetObservationConnectionsByTypeQuery,
  { type: 'weight' },
  undefined,
  'patient.observationsConnection',
);

test.each([
  ['the first page with items', [page(0, 'a'), page(0, 'b'), page(2, 'c'), page(3, null)], '2 items', 3],
  ['an end without items', [page(0, 'a'), page(0, null)], '0 items', 2],
  ['a page that fails', [page(0, 'a')], '0 items', 2],
])('empty pages are skipped up to %s', async (_, pages, text, requests) => {
  const sent: unknown[] = [];
  const link = new ApolloLink(({ variables }) => {
    // `push` returns the new length, so the first request gets the page at index 0. A request
    // beyond the list fails, which is how the third case gets its error.
    const data = pages[sent.push(variables.after) - 1];
    return new Observable((observer) => {
      if (!data) return observer.error(new Error('No such page'));
      observer.next({ data });
      observer.complete();
    });
  });
  render(
    <ApolloProvider client={new ApolloClient({ cache: createCache(), link })}>
      <Observations>
        {({ data, loading }) => (loading ? 'Loading' : `${data?.patient?.observationsConnection?.edges?.length} items`)}
      </Observations>
    </ApolloProvider>,
  );
  await screen.findByText(text);
  // In the first case, the cursors are undefined, "a" and "b". The third page has two items, so
  // its cursor "c" isn't used.
  expect(sent).toEqual([undefined, 'a', 'b'].slice(0, requests));
});
