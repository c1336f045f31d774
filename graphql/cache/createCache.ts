import {
  type FieldReadFunction,
  InMemoryCache,
  isReference,
  makeVar,
  type StoreObject,
  type TypePolicy,
} from '@apollo/client';
import { APIConfig } from '@/core/config';
import { getAuthUserId, store } from '@/core/store';
import { accountList, addressList, memberList, pagedList } from './lists';
import { possibleTypes } from './possibleTypes';

// Apollo caches the results of `read` functions, and recomputes them only when a reactive variable changes.
const currentUserId = makeVar(getAuthUserId());
store.subscribe(() => currentUserId(getAuthUserId()));

const merged: TypePolicy = { merge: true };
/** Not normalised: stored inside its parent object, even if it has an `id`. */
const embedded: TypePolicy = { keyFields: false };
const mergedAndEmbedded: TypePolicy = { merge: true, keyFields: false };

/**
 * Cache ids of the form "Post:<id>" instead of Apollo's default, because cache updates elsewhere build them by hand.
 */
const filedAs =
  (name: string, field: string) =>
  (object: Readonly<StoreObject>): string | false => {
    const id = object[field];
    return id ? `${name}:${id}` : false;
  };

/**
 * Resolves a query by id from an object that a list has already cached, and otherwise from the server's result. If that
 * is null, the object was deleted or the user may not see it. Don't fall back to its cached record then, which an old
 * notification may still hold.
 */
const storedObject =
  (__typename: string): FieldReadFunction =>
  (existing, { args, toReference, canRead }) => {
    const object = args?.id ? toReference({ __typename, id: args.id }) : undefined;
    return existing !== null && canRead(object) ? object : existing;
  };

const displayOwnership: FieldReadFunction<string> = (_, { readField }) => {
  const account = readField('owningAccount');
  if (isReference(account)) return readField<string>('name', account) ?? '';
  const owner = readField('owner');
  const profile = isReference(owner) && readField<StoreObject | null>('profile', owner);
  return (profile && readField<string>('displayName', profile)) || '';
};

const post: TypePolicy = {
  keyFields: filedAs('Post', 'id'),
  fields: { replies: pagedList() },
};
const update: TypePolicy = { keyFields: filedAs('Update', 'id') };
/** The first few participants, which lists and posts show, are cached apart from the paged leaderboard. */
const challenge: TypePolicy = {
  fields: { participants: { ...pagedList(), keyArgs: (args) => `first:${args?.pageOptions?.first}` } },
};

export const isImageFromApi = (url: string | null | undefined): boolean =>
  url?.startsWith(APIConfig.imageAssetBaseURL) ?? false;

/** Keeps an image that was just picked on the device while the server still returns none. */
export const mergeCircleImage = (stored: string | null | undefined, incoming: string | null): string | null =>
  incoming === null && stored && !isImageFromApi(stored) ? stored : incoming;

export const createCache = () =>
  new InMemoryCache({
    possibleTypes,
    typePolicies: {
      Query: {
        fields: {
          post: { read: storedObject('ActivePost') },
          circle: { read: storedObject('Circle') },
          ovrapointsForUser: { keyArgs: ['userId', 'date'] },
          searchPublicCircles: pagedList('terms'),
          searchCircles: pagedList('terms'),
          circleRecommendations: pagedList('info'),
          postsV2: pagedList('filter'),
          privatePosts: pagedList('userIds', 'filter'),
          publicCircles: pagedList(),
          reactions: pagedList('postId', 'type'),
          notificationsForUser: pagedList('user', 'include'),
          // Keyed by page size too: the library and its full list would otherwise replace each other's pages.
          paginatedRecentEducationContent: pagedList('type', 'useLanguageHeader', 'first'),
          listVideos: pagedList('searchFilter'),
          accounts: accountList,
        },
      },
      Mutation: { fields: { acceptInvitation: { merge: true } } },
      User: {
        keyFields: filedAs('User', 'userId'),
        merge: true,
        fields: { isCurrentUser: (_, { readField }) => readField('userId') === currentUserId() },
      },
      // No key fields: some documents select a patient without `id`, and those results are merged into the cached
      // patient.
      Patient: {
        merge: true,
        fields: {
          address: addressList,
          observationsConnection: pagedList('codeBelow', 'code', 'tag', 'dates', 'sort', 'date'),
          proceduresConnection: pagedList('codeBelow', 'tag', 'dates', 'sort'),
        },
      },
      // Saving the profile replaces the whole list of conditions.
      Observation: { fields: { component: { merge: false } } },
      ActivePost: { ...post, fields: { ...post.fields, reactionTotals: { keyArgs: false, merge: false } } },
      DeletedPost: post,
      StatusUpdate: update,
      FastGoalReachedUpdate: update,
      Circle: {
        fields: {
          image: { merge: mergeCircleImage },
          posts: pagedList('order'),
          postsV2: pagedList('order'),
          membersConnection: memberList,
          displayOwnership,
        },
      },
      CompetitionChallenge: challenge,
      CompletionChallenge: challenge,
      NotificationsConnection: merged,
      PostConnection: embedded,
      ForumSettings: mergedAndEmbedded,
      UserSettings: mergedAndEmbedded,
      CircleOperations: mergedAndEmbedded,
      CircleRestrictions: mergedAndEmbedded,
      CircleStats: mergedAndEmbedded,
      PatientPrivacyPreferences: mergedAndEmbedded,
      UserProfile: mergedAndEmbedded,
      Period: mergedAndEmbedded,
    },
  });
