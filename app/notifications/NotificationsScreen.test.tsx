/*
 * Guards the speed of a long notifications list by counting calls to the mocked boldParts while
 * another page loads.
 */
import { act, screen, waitFor } from '@testing-library/react';
import { openCloud, openComponent } from '@/testing';
import { boldParts } from './boldParts';
import NotificationsScreen from './NotificationsScreen';
import { NotificationsListQueryDocument } from './notifications.generated';

// Each row calls this once per render, so the mock counts renders.
jest.mock('./boldParts', () => ({ boldParts: jest.fn((text: string) => [text]) }));

test('with 1,000 notifications, loading another page re-renders no existing row', async () => {
  const cloud = await openCloud();
  const { notifications } = cloud.data;
  // A reply serves as the template because lookOf has a case for it, so its copies do render.
  const [sample] = notifications.where({ userId: cloud.signIn().userId, __typename: 'PostReplyNotification' });
  if (!sample) throw new Error('The demo has no such notification');
  // Gives each copy an id of its own, since the list uses ids as keys. The 1010 copies cover the
  // 1000 to load first and one more page of 10.
  for (let index = 0; index < 1010; index++) notifications.put({ ...sample, id: `reply-${index}` });
  const { client } = await openComponent(<NotificationsScreen />, { cloud });
  await screen.findAllByTestId('notification.row.header.text');

  // Without layout the list never reaches its end, so the test pages the screen's query itself.
  const query = [...client.getObservableQueries()].find(({ queryName }) => queryName === 'NotificationsListQuery');
  const loaded = () =>
    client.readQuery({ query: NotificationsListQueryDocument, variables: query?.variables })?.notificationsForUser;
  const loadMore = (first: number) =>
    act(() => query?.fetchMore({ variables: { first, after: loaded()?.pageInfo?.endCursor } }));
  await loadMore(990);
  // 990 more make 1000, so the screen's own first page has to hold 10.
  await waitFor(() => expect(loaded()?.edges).toHaveLength(1000));
  expect(boldParts).toHaveBeenCalled();

  // The mock was called before this point, which shows that it does count. From here on, any call
  // means that a row rendered.
  jest.mocked(boldParts).mockClear();
  await loadMore(10);
  // Waits until the loading indicator has gone, so that renders caused by the new page are counted
  // as well.
  await waitFor(() => expect(screen.queryByTestId('loading-notifications')).toBeNull());
  expect(loaded()?.edges).toHaveLength(1010);
  expect(boldParts).not.toHaveBeenCalled();
});
