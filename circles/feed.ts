// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { type BaseChallengeNodeFragment } from './challenges';
import { CircleDetailsHeader_CircleFragmentDoc } from './circleDetailsHeader';
import { type Avatar_UserFragment, Avatar_UserFragmentDoc, type WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment, PostListItem_PostFragmentDoc, PostListItem_CircleFragmentDoc } from '../social/posts';
import type * as Types from '../graphql/schemaTypes';
export type CircleDetailsAnnouncements_PostFragment = { __typename: 'ActivePost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null; name: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null; account: string | null; authorId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; thumbnails: Array<string> | null; status: Types.AttachmentStatus | null; originalUrl: string | null } }> } | null; content: { __typename: 'PostContent'; type: Types.PostContentType | null; weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment | null; challengeId: string | null; challenge: BaseChallengeNodeFragment | null; users: Array<{ __typename: 'PostContentUser'; user: Avatar_UserFragment | null }> | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; metadata: unknown | null } | { __typename: 'DeletedPost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; deletedAt: string | null };
export const CircleDetailsAnnouncements_PostFragmentDoc = document<CircleDetailsAnnouncements_PostFragment, unknown>(`
fragment CircleDetailsAnnouncements_Post on Post {
  id
  ...PostListItem_Post
}`, () => [PostListItem_PostFragmentDoc]);
export type AnnouncementsPostV2Query = { postsV2: { __typename: 'PostConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'PostEdge'; node: CircleDetailsAnnouncements_PostFragment }> } | null };
export type AnnouncementsPostV2QueryVariables = { date: string; includeOvraPoints: boolean; filter: Types.PostFilter; after?: string | null };
export const AnnouncementsPostV2Document = document<AnnouncementsPostV2Query, AnnouncementsPostV2QueryVariables>(`
query AnnouncementsPostV2($date: String!, $includeOvraPoints: Boolean!, $filter: PostFilter!, $after: String) {
  postsV2(first: 10, after: $after, filter: $filter) {
    pageInfo {
      endCursor
      hasNextPage
    }
    edges {
      node {
        ...CircleDetailsAnnouncements_Post
      }
    }
  }
}`, () => [CircleDetailsAnnouncements_PostFragmentDoc]);
export const useAnnouncementsPostV2Query = queryHook(AnnouncementsPostV2Document);
export const useAnnouncementsPostV2LazyQuery = lazyQueryHook(AnnouncementsPostV2Document);
export type CircleDetails_PostFragment = { __typename: 'ActivePost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null; name: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null; account: string | null; authorId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; thumbnails: Array<string> | null; status: Types.AttachmentStatus | null; originalUrl: string | null } }> } | null; content: { __typename: 'PostContent'; type: Types.PostContentType | null; weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment | null; challengeId: string | null; challenge: BaseChallengeNodeFragment | null; users: Array<{ __typename: 'PostContentUser'; user: Avatar_UserFragment | null }> | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; metadata: unknown | null } | { __typename: 'DeletedPost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; deletedAt: string | null };
export const CircleDetails_PostFragmentDoc = document<CircleDetails_PostFragment, unknown>(`
fragment CircleDetails_Post on Post {
  id
  ...PostListItem_Post
}`, () => [PostListItem_PostFragmentDoc]);
export type CircleDetails_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; owner: { __typename: 'User'; userId: string; profile: { __typename: 'UserProfile'; picture: string | null } | null } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; circleStats: { __typename: 'CircleStats'; activelyFastingCount: number | null; activeUserCount: number | null; memberCount: number | null } | null; image: string | null; description: string | null; type: Types.CircleType | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; topLevelPost: boolean | null; includeLinks: boolean | null } | null } | null; subscription: { __typename: 'CircleSubscription'; fee: number | null; currency: Types.Currency | null } | null; name: string | null; tovrikConfig: { __typename: 'TovrikConfig'; account: string | null; expertId: string | null; expert: { __typename: 'TovrikExpert'; online: boolean | null } | null } | null; purpose: Types.CirclePurpose | null; challenge: BaseChallengeNodeFragment | null; owningAccount: { __typename: 'Account'; id: string } | null; restrictions: { __typename: 'CircleRestrictions'; biologicalSex: { __typename: 'BiologicalSexRestriction'; allowed: Array<Types.BiologicalSex> | null } | null; age: { __typename: 'AgeRestriction'; min: number | null; max: number | null } | null; race: { __typename: 'RaceRestriction'; allowed: Array<Types.Race> | null } | null; weight: { __typename: 'WeightRestriction'; min: number | null; max: number | null; unit: Types.WeightUnit | null } | null; exercisePattern: { __typename: 'ExercisePatternRestriction'; allowed: Array<Types.ExercisePattern> | null } | null; dietaryPattern: { __typename: 'DietaryPatternRestriction'; allowed: Array<Types.DietaryPattern> | null } | null; occupation: { __typename: 'OccupationRestriction'; allowed: Array<Types.Occupation> | null } | null; education: { __typename: 'EducationRestriction'; allowed: Array<Types.Education> | null } | null; familyConditions: { __typename: 'FamilyConditionsRestriction'; allowed: Array<Types.FamilyConditions> | null } | null; diagnosedConditions: { __typename: 'DiagnosedConditionsRestriction'; allowed: Array<Types.DiagnosedConditions> | null } | null; primaryHealthConcerns: { __typename: 'PrimaryHealthConcernsRestriction'; allowed: Array<Types.PrimaryHealthConcerns> | null } | null } | null };
export const CircleDetails_CircleFragmentDoc = document<CircleDetails_CircleFragment, unknown>(`
fragment CircleDetails_Circle on Circle {
  id
  isMember
  owner {
    userId
  }
  managingGroups {
    edges {
      role
      node {
        userId
      }
    }
  }
  circleStats {
    activelyFastingCount
    activeUserCount
    memberCount
  }
  image
  description
  type
  forumSettings {
    userSettings {
      topLevelPost
    }
  }
  subscription {
    fee
    currency
  }
  ...CircleDetailsHeader_Circle
  ...CircleDetailsCreatePost_Circle
  ...PostListItem_Circle
}`, () => [CircleDetailsHeader_CircleFragmentDoc, CircleDetailsCreatePost_CircleFragmentDoc, PostListItem_CircleFragmentDoc]);
export type CircleDetailsDiscussionsPostsV2Query = { postsV2: { __typename: 'PostConnection'; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean }; edges: Array<{ __typename: 'PostEdge'; node: { __typename: 'ActivePost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null; name: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null; account: string | null; authorId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; thumbnails: Array<string> | null; status: Types.AttachmentStatus | null; originalUrl: string | null } }> } | null; content: { __typename: 'PostContent'; type: Types.PostContentType | null; weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment | null; challengeId: string | null; challenge: BaseChallengeNodeFragment | null; users: Array<{ __typename: 'PostContentUser'; user: Avatar_UserFragment | null }> | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; metadata: unknown | null; replies: { __typename: 'PostConnection'; edges: Array<{ __typename: 'PostEdge'; node: { __typename: 'ActivePost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null; name: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null; account: string | null; authorId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; thumbnails: Array<string> | null; status: Types.AttachmentStatus | null; originalUrl: string | null } }> } | null; content: { __typename: 'PostContent'; type: Types.PostContentType | null; weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment | null; challengeId: string | null; challenge: BaseChallengeNodeFragment | null; users: Array<{ __typename: 'PostContentUser'; user: Avatar_UserFragment | null }> | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; metadata: unknown | null } | { __typename: 'DeletedPost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; deletedAt: string | null } }> } | null } | { __typename: 'DeletedPost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; deletedAt: string | null; replies: { __typename: 'PostConnection'; edges: Array<{ __typename: 'PostEdge'; node: { __typename: 'ActivePost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null; name: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null; account: string | null; authorId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; thumbnails: Array<string> | null; status: Types.AttachmentStatus | null; originalUrl: string | null } }> } | null; content: { __typename: 'PostContent'; type: Types.PostContentType | null; weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment | null; challengeId: string | null; challenge: BaseChallengeNodeFragment | null; users: Array<{ __typename: 'PostContentUser'; user: Avatar_UserFragment | null }> | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; metadata: unknown | null } | { __typename: 'DeletedPost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; deletedAt: string | null } }> } | null } }> } | null };
export type CircleDetailsDiscussionsPostsV2QueryVariables = { date: string; includeOvraPoints: boolean; filter: Types.PostFilter; after?: string | null };
export const CircleDetailsDiscussionsPostsV2Document = document<CircleDetailsDiscussionsPostsV2Query, CircleDetailsDiscussionsPostsV2QueryVariables>(`
query CircleDetailsDiscussionsPostsV2($date: String!, $includeOvraPoints: Boolean!, $filter: PostFilter!, $after: String) {
  postsV2(first: 10, after: $after, filter: $filter) {
    pageInfo {
      endCursor
      hasNextPage
    }
    edges {
      node {
        ...CircleDetails_Post
        replies(order: NEWEST, first: 2) {
          edges {
            node {
              id
              ...CircleDetails_Post
            }
          }
        }
      }
    }
  }
}`, () => [CircleDetails_PostFragmentDoc]);
export const useCircleDetailsDiscussionsPostsV2Query = queryHook(CircleDetailsDiscussionsPostsV2Document);
export const useCircleDetailsDiscussionsPostsV2LazyQuery = lazyQueryHook(CircleDetailsDiscussionsPostsV2Document);
export type CircleDetailsCreatePost_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; owner: { __typename: 'User'; userId: string } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; topLevelPost: boolean | null } | null } | null };
export const CircleDetailsCreatePost_CircleFragmentDoc = document<CircleDetailsCreatePost_CircleFragment, unknown>(`
fragment CircleDetailsCreatePost_Circle on Circle {
  id
  isMember
  owner {
    userId
  }
  managingGroups {
    edges {
      role
      node {
        userId
      }
    }
  }
  forumSettings {
    userSettings {
      topLevelPost
    }
  }
}`, () => []);
export type CircleDetailsCreatePostMutation = { createPost: { __typename: 'CreatePostPayload'; post: { __typename: 'ActivePost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null; name: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null; account: string | null; authorId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; thumbnails: Array<string> | null; status: Types.AttachmentStatus | null; originalUrl: string | null } }> } | null; content: { __typename: 'PostContent'; type: Types.PostContentType | null; weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment | null; challengeId: string | null; challenge: BaseChallengeNodeFragment | null; users: Array<{ __typename: 'PostContentUser'; user: Avatar_UserFragment | null }> | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; metadata: unknown | null } | null } | null };
export type CircleDetailsCreatePostMutationVariables = { post: Types.NewPost; date: string; includeOvraPoints: boolean };
export const CircleDetailsCreatePostDocument = document<CircleDetailsCreatePostMutation, CircleDetailsCreatePostMutationVariables>(`
mutation CircleDetailsCreatePost($post: NewPost!, $date: String!, $includeOvraPoints: Boolean!) {
  createPost(input: {post: $post}) {
    post {
      ...CircleDetails_Post
    }
  }
}`, () => [CircleDetails_PostFragmentDoc]);
export const useCircleDetailsCreatePostMutation = mutationHook(CircleDetailsCreatePostDocument);
export type CurrentUserQuery = { user: { __typename: 'User'; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; userId: string; isBlocked: boolean | null; isBlocking: boolean | null; profile: { __typename: 'UserProfile'; picture: string | null; name: string | null; givenName: string | null; familyName: string | null; displayName: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null };
export type CurrentUserQueryVariables = { userId: string; date: string; includeOvraPoints: boolean };
export const CurrentUserDocument = document<CurrentUserQuery, CurrentUserQueryVariables>(`
query CurrentUser($userId: ID!, $date: String!, $includeOvraPoints: Boolean!) {
  user(userId: $userId) {
    patient {
      id
      address {
        country
        state
        city
      }
    }
    ...Avatar_User
  }
}`, () => [Avatar_UserFragmentDoc]);
export const useCurrentUserQuery = queryHook(CurrentUserDocument);
export const useCurrentUserLazyQuery = lazyQueryHook(CurrentUserDocument);
