import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { delay, of } from 'rxjs';
import { authSignIn, store } from '@/core/store';
import { UNITS } from '@/graphql/coding';
import { OvraPointsRenderer, type OvraPointsResult } from './ovraPoints';
import { PointsBadge } from './UserAvatar';

const response = (value: number) => ({
  ovrapointsForUser: {
    __typename: 'OvraPointsInfoConnection',
    edges: [
      {
        __typename: 'OvraPointsInfoEdge',
        node: {
          __typename: 'OvraPointsInfo',
          code: 'All',
          values: [{ __typename: 'OvraPointsValue', value, target: 100, unit: null, system: UNITS, code: 'zqp' }],
        },
      },
    ],
    pageInfo: { __typename: 'PageInfo', endCursor: null, hasNextPage: false },
  },
});

/** A fake screen that the test can focus. */
function makeScreen() {
  const listeners = new Set<() => void>();
  let isFocused = false;
  const navigation = {
    isFocused: () => isFocused,
    addListener(_: string, listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  return {
    navigation: navigation as unknown as NavigationProp<ParamListBase>,
    focus() {
      isFocused = true;
      for (const listener of listeners) listener();
    },
  };
}

test("other users' points are requested when their screen is focused, the user's own at once", async () => {
  const asked: unknown[] = [];
  const link = new ApolloLink(({ variables }) => {
    asked.push(variables.userId);
    return of({ data: response(variables.userId === 'maya' ? 42.4 : -3) });
  });
  const client = new ApolloClient({ link, cache: new InMemoryCache() });
  const { navigation, focus } = makeScreen();
  store.dispatch(authSignIn({ userId: 'maya' }));

  const show = ({ points, target, loading }: OvraPointsResult) => <p>{loading ? '…' : `${points} of ${target}`}</p>;
  render(
    <ApolloProvider client={client}>
      <NavigationContext value={navigation}>
        {['maya', 'jonas', undefined].map((userId) => (
          <OvraPointsRenderer key={String(userId)} userId={userId} date="2026-05-04">
            {show}
          </OvraPointsRenderer>
        ))}
      </NavigationContext>
    </ApolloProvider>,
  );
  await waitFor(() => screen.getByText('42 of 100'));
  expect(asked).toEqual(['maya']);
  act(focus);
  await waitFor(() => screen.getByText('0 of 100'));
  expect(asked).toEqual(['maya', 'jonas']);
});

test('a badge shows no points until they have loaded', async () => {
  const link = new ApolloLink(() => of({ data: response(1234) }).pipe(delay(10)));
  const { container } = render(
    <Provider store={store}>
      <ApolloProvider client={new ApolloClient({ link, cache: new InMemoryCache() })}>
        <PointsBadge userId="jonas" size={20} bottom={0} />
      </ApolloProvider>
    </Provider>,
  );
  expect(screen.getByLabelText('Loading points')).toBeTruthy();
  expect(container.textContent).toBe('');
  await screen.findByText('1,234');
});
