/*
 * Runs two of the widget's hooks against the test cloud and checks both what they return and which
 * requests arrive. The hooks get their React Query client without a provider, so the wrapper
 * supplies just the analytics context. Both tests switch the cloud to failing with `mode('500')`
 * and then count the requests, because a silent repeat would show up as an extra one.
 */
import { onlineManager } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { lakesideCoaches } from '@/cloud/seeds/experts';
import { openCloud } from '@/testing/openCloud';
import { AnalyticsContext } from '../analytics';
import { useRegisterForGroupSession, useReviews } from '.';

const onAnalyticsEvent = jest.fn();
const wrapper = ({ children }: { children: ReactNode }) => (
  <AnalyticsContext value={{ onAnalyticsEvent }}>{children}</AnalyticsContext>
);

// React Query re-renders only when a field changes that the component has read, so read them all.
const useGracesReviews = () => ({
  ...useReviews(
    ['reviews', 'expert-grace'],
    { account: lakesideCoaches, id: 'expert-grace' },
    { getNextPageParam: (page) => page.expertiseSourceDetails?.reviews?.pageInfo.endCursor },
  ),
});

test('reviews come in pages of ten, and a failed page is reported and not repeated', async () => {
  const cloud = await openCloud();
  const { result } = renderHook(useGracesReviews, { wrapper });
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  // The first page has loaded by now, so the failure hits the second page alone and the first must
  // survive it.
  cloud.mode('500');
  await act(() => result.current.fetchNextPage());
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.data?.pages).toHaveLength(1);
  expect(onAnalyticsEvent.mock.calls).toMatchObject([
    [{ action: 'error', message: 'Error running query for ["reviews","expert-grace"]' }],
  ]);
  const pages = cloud.requests().map(({ body }) => JSON.parse(JSON.stringify(body)).variables.reviewPage);
  // The second request carries the end cursor of the first page as `after`. An automatic retry
  // would add a third entry.
  expect(pages).toEqual([{ first: 10 }, { first: 10, after: expect.any(String) }]);
});

test('a registration is sent at once, even if the device seems to be offline', async () => {
  const cloud = await openCloud();
  onlineManager.setOnline(false);
  cloud.mode('500');
  const { result } = renderHook(() => useRegisterForGroupSession('register'), { wrapper });
  result.current.mutate({ account: lakesideCoaches, input: { id: 'session-ask-priya' } });
  // Under React Query's default network mode the mutation would pause while offline and never
  // reach an error.
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(cloud.requests()).toHaveLength(1);
  // `onlineManager` is shared by the whole module registry, so the offline state must not outlive
  // this test.
  onlineManager.setOnline(true);
});
