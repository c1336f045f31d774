/*
 * Lets the signed-in user join a public circle and tells them how it went. `join` first loads the
 * user's profile and leaderboard row together, then checks the picture and description, which
 * either sends the request or leads to the profile editor, whose completion sends it. After the
 * server agrees, the circle, the user's own list and the caller's lists are updated in one batch,
 * and the welcome follows. The leaderboard row has to be requested before the caller's update
 * runs, since that update works on the cache alone.
 */
import type { ApolloCache, ApolloLink } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback } from 'react';
import { intl } from '@/common/social-ui/intl';
import { Analytics, Events } from '@/core/analytics';
import { errors, failureParts, isSessionEnded, presentCustomKWError } from '@/core/errors';
import { reducedFailure } from '@/core/monitoring';
import { getAuthUserId } from '@/core/store';
import type { CircleType } from '@/graphql/schemaTypes.generated';
import { UserQuery } from '@/graphql/sharedQueries';
import { changeOnce, safeCacheUpdate } from '@/graphql/writes';
import { showAlert } from '@/platform/views/dialogs';
import { loadLeaderboardRow } from '../leaderboards/userQueries';
import { hasNonNullFields } from '../model/circleFields';
import { type CircleRestrictions, circleRestrictionsToValues } from '../model/restrictions';
import { useSocialRouter } from '../socialRouter';
import { addUserToCircle, type CircleWithMembership, changeCircleUserMembership } from './addUserToCircleCache';
import { checkUserImageAndDescription } from './checkUserImageAndDescription';
import { evictHiddenLists } from './evictHiddenLists';
import { type JoinPublicCircleMutation, useJoinPublicCircleMutation } from './membership.generated';
import { addCircleToMyCircles, isInMyCircles } from './myCircles';

export type JoinableCircle = CircleWithMembership & {
  name: string | null;
  type: CircleType | null;
  restrictions: CircleRestrictions;
};

/**
 * Only `data` is kept, so that a result can also be made up when the server's response was lost.
 */
type JoinResult = Pick<ApolloLink.Result<JoinPublicCircleMutation>, 'data'>;
export type UpdateCacheOnJoinCircle = (circleId: string, cache: ApolloCache, response: JoinResult) => void;

type MutationOptions = Parameters<ReturnType<typeof useJoinPublicCircleMutation>[0]>[0];

function welcome({ name, type, restrictions }: JoinableCircle) {
  void Analytics.track(Events.circle.joined, {
    circleName: name,
    'Circle Type': type,
    Subscription: 'no',
    Restrictions: circleRestrictionsToValues(restrictions),
  });
  showAlert(
    intl.formatMessage({ id: 'EZYwZH', defaultMessage: 'Welcome to the Circle!' }),
    intl.formatMessage({ id: 'NhK8fg', defaultMessage: 'You are now a member of {circleName}' }, { circleName: name }),
    [{ text: intl.formatMessage({ id: 'kAEQyV', defaultMessage: 'OK' }) }],
  );
}

const showNotJoined = (reason?: string) =>
  showAlert(
    intl.formatMessage({ id: 'QODMn4', defaultMessage: 'Something went wrong trying to join this Circle' }),
    reason,
  );

function presentFailure(failure: unknown) {
  // An ended session gets no alert from here, and the user isn't told that joining went wrong.
  if (isSessionEnded(failure)) return;
  // The server has no codes for these refusals.
  const mentions = (word: string) => failureParts(failure).graphQLErrors?.some(({ message }) => message.includes(word));
  // The words are matched with their case, and a message that mentions both counts as a
  // restriction. Failures without GraphQL errors, such as a lost connection, fall through to the
  // general alert.
  if (mentions('restriction')) void presentCustomKWError(errors.ERROR_JOINING_CIRCLE_RESTRICTION(failure));
  else if (mentions('subscription')) void presentCustomKWError(errors.ERROR_JOINING_SUBSCRIPTION_CIRCLE(failure));
  else showNotJoined(reducedFailure(failure).message);
}

/** `join` never rejects: it alerts the user to the outcome. The cache changes only after the server has agreed. */
export function useJoinPublicCircle(updateCacheOnJoinCircle?: UpdateCacheOnJoinCircle) {
  const client = useApolloClient();
  const router = useSocialRouter();
  const [mutate, state] = useJoinPublicCircleMutation();

  const join = useCallback(
    async (circle: JoinableCircle, options?: MutationOptions) => {
      const userId = getAuthUserId();
      const addToCache = safeCacheUpdate((cache: ApolloCache, response: JoinResult) => {
        addUserToCircle(changeCircleUserMembership(circle, true), cache);
        // Puts the circle at the top of the user's list. If it is there already, the list stays as
        // it is, so joining twice adds no duplicate.
        addCircleToMyCircles(circle, userId, cache, 'first');
        // What the server withheld from a non-member is cached as hidden or empty. Evicting it
        // makes the screens load it again.
        if (hasNonNullFields(circle.restrictions)) evictHiddenLists(circle.id, cache);
        updateCacheOnJoinCircle?.(circle.id, cache, response);
      });
      // If the response is lost but the user's own list has the circle, `changeOnce` resolves with
      // undefined, and the default below stands in for a confirmed join. A response of false has
      // `data` and so takes the path to the alert.
      const send = () =>
        changeOnce(
          () => mutate({ ...options, variables: { circleId: circle.id } }),
          () => isInMyCircles(client, userId, circle.id),
        ).then(({ data } = { data: { joinPublicCircle: true } }) => {
          // The server can refuse without an error, by returning false. This check must come
          // before the cache update, or a refused user would appear as a member.
          if (!data?.joinPublicCircle) return showNotJoined();
          // The batch makes watching screens update once, with the circle, the lists and the
          // leaderboards already in agreement.
          client.cache.batch({ update: (cache) => addToCache(cache, { data }) });
          welcome(circle);
        }, presentFailure);
      const editProfile = () => router.routeToEditProfile({ requestPictureAndSummary: true, onCompleteUpdate: send });

      // Neither query waits for a batch, or the user could leave the app before anything is sent.
      await Promise.all([
        // The user may have completed their profile on another device.
        client.query({
          query: UserQuery,
          variables: { userId },
          fetchPolicy: 'network-only',
          context: { noBatch: true },
        }),
        // Join even if the points fail to load. The Apollo client has already reported that failure.
        loadLeaderboardRow(client, userId).catch(() => undefined),
      ]).then(
        ([{ data }]) => (data?.user ? checkUserImageAndDescription(data.user, send, editProfile) : showNotJoined()),
        presentFailure,
      );
    },
    [client, mutate, router, updateCacheOnJoinCircle],
  );

  return [join, state] as const;
}
