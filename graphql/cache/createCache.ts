import {
  type FieldReadFunction,
  InMemoryCache,
  isReference,
  makeVar,
  type StoreObject,
  type TypePolicy,
} from '@apollo/client';
import { getAuthUserId, store } from '@/core/store';
import { mergeCircleImage } from './circleImage';
import { accountList, memberList, pagedList } from './lists';
import { possibleTypes } from './possibleTypes';

// The cache remembers computed fields, and notices a change only of its own kind of variable.
const currentUserId = makeVar(getAuthUserId());
store.subscribe(() => currentUserId(getAuthUserId()));

const merged: TypePolicy = { merge: true };
/** Lives inside the object that holds it, whatever its `id`. */
const embedded: TypePolicy = { keyFields: false };
const mergedAndEmbedded: TypePolicy = { merge: true, keyFields: false };

/** Cache updates elsewhere write these ids by hand: "Post:" and the id, not the library's own form. */
const filedAs =
  (name: string, field: string) =>
  (object: Readonly<StoreObject>): string | false => {
    const id = object[field];
    return id ? `${name}:${id}` : false;
  };

/** Answers a query for one object from what lists have brought; null only while no such object is known. */
const storedObject =
  (__typename: string): FieldReadFunction =>
  (answered, { args, toReference, canRead }) => {
    const object = args?.id ? toReference({ __typename, id: args.id }) : undefined;
    return canRead(object) ? object : answered;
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
  fields: { replies: { keyArgs: false, merge: true } },
};
const update: TypePolicy = { keyFields: filedAs('Update', 'id') };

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
          publicCircles: pagedList(),
          reactions: pagedList('postId', 'type'),
          notificationsForUser: pagedList('user', 'include'),
          accounts: accountList,
        },
      },
      Mutation: { fields: { acceptInvitation: { merge: true } } },
      User: {
        keyFields: filedAs('User', 'userId'),
        merge: true,
        fields: { isCurrentUser: (_, { readField }) => readField('userId') === currentUserId() },
      },
      // No key of its own: some documents select a patient without `id`, and their answers join the stored one.
      Patient: {
        merge: true,
        fields: { observationsConnection: pagedList('codeBelow', 'code', 'tag', 'dates', 'sort', 'date') },
      },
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
