// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { PostActions_ActivePostFragmentDoc } from './posts';
import { UseToggleReaction_PostFragmentDoc } from './reactions';
import type * as Types from '../graphql/schemaTypes';
export type MessagePostAuthor_UserFragment = { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; picture: string | null; displayName: string | null; givenName: string | null } | null };
export const MessagePostAuthor_UserFragmentDoc = document<MessagePostAuthor_UserFragment, unknown>(`
fragment MessagePostAuthor_User on User {
  userId
  isBlocked
  profile {
    picture
    displayName
    givenName
  }
}`, () => []);
export type Message_PostFragment = { __typename: 'ActivePost'; parentId: string | null; id: string; createdAt: string | null; replyCount: number | null; message: string | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; account: string | null; authorId: string | null; externalId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; subType: string | null; thumbnails: Array<string> | null; type: Types.AttachmentType | null; url: string | null; fileName: string | null } }> } | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; picture: string | null; displayName: string | null; givenName: string | null } | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; lastModifiedAt: string | null; systemGenerated: boolean | null; priority: Types.Priority | null } | { __typename: 'DeletedPost'; parentId: string | null; id: string; createdAt: string | null; replyCount: number | null };
export const Message_PostFragmentDoc = document<Message_PostFragment, unknown>(`
fragment Message_Post on Post {
  parentId
  id
  createdAt
  replyCount
  ... on ActivePost {
    message
    attachments
    attachmentsV2 {
      edges {
        node {
          account
          authorId
          externalId
          id
          parentId
          parentType
          rootParentId
          subType
          thumbnails
          type
          url
        }
      }
    }
    author {
      ...MessagePostAuthor_User
    }
    reactionTotals(includeCustomReactions: true) {
      type
      url
      count
      userHasReacted
    }
    lastModifiedAt
    ...PostActions_ActivePost
  }
  ...useToggleReaction_Post
}`, () => [MessagePostAuthor_UserFragmentDoc, PostActions_ActivePostFragmentDoc, UseToggleReaction_PostFragmentDoc]);
export type UserSharedUiQuery = { user: MessagePostAuthor_UserFragment | null };
export type UserSharedUiQueryVariables = { userId: string };
export const UserSharedUiDocument = document<UserSharedUiQuery, UserSharedUiQueryVariables>(`
query UserSharedUI($userId: ID!) {
  user(userId: $userId) {
    ...MessagePostAuthor_User
  }
}`, () => [MessagePostAuthor_UserFragmentDoc]);
export const useUserSharedUiQuery = queryHook(UserSharedUiDocument);
export const useUserSharedUiLazyQuery = lazyQueryHook(UserSharedUiDocument);
export type PrivatePostsSharedUiQuery = { privatePosts: { __typename: 'PostConnection'; edges: Array<{ __typename: 'PostEdge'; node: Message_PostFragment }>; pageInfo: { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean } } | null };
export type PrivatePostsSharedUiQueryVariables = { userIds: Array<string>; after?: string | null; filter: Types.PrivatePostFilter; first?: number | null };
export const PrivatePostsSharedUiDocument = document<PrivatePostsSharedUiQuery, PrivatePostsSharedUiQueryVariables>(`
query PrivatePostsSharedUI($userIds: [ID!]!, $after: String, $filter: PrivatePostFilter!, $first: Int) {
  privatePosts(userIds: $userIds, first: $first, after: $after, filter: $filter) {
    edges {
      node {
        ...Message_Post
      }
    }
    pageInfo {
      endCursor
      hasNextPage
    }
  }
}`, () => [Message_PostFragmentDoc]);
export const usePrivatePostsSharedUiQuery = queryHook(PrivatePostsSharedUiDocument);
export const usePrivatePostsSharedUiLazyQuery = lazyQueryHook(PrivatePostsSharedUiDocument);
export type CreatePrivatePostSharedUiMutation = { createPrivatePost: { __typename: 'CreatePostPayload'; post: { __typename: 'ActivePost'; parentId: string | null; id: string; createdAt: string | null; replyCount: number | null; message: string | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; account: string | null; authorId: string | null; externalId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; subType: string | null; thumbnails: Array<string> | null; type: Types.AttachmentType | null; url: string | null; fileName: string | null } }> } | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; picture: string | null; displayName: string | null; givenName: string | null } | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; lastModifiedAt: string | null; systemGenerated: boolean | null; priority: Types.Priority | null } | null } | null };
export type CreatePrivatePostSharedUiMutationVariables = { input: Types.CreatePrivatePostInput };
export const CreatePrivatePostSharedUiDocument = document<CreatePrivatePostSharedUiMutation, CreatePrivatePostSharedUiMutationVariables>(`
mutation CreatePrivatePostSharedUI($input: CreatePrivatePostInput!) {
  createPrivatePost(input: $input) {
    post {
      ...Message_Post
    }
  }
}`, () => [Message_PostFragmentDoc]);
export const useCreatePrivatePostSharedUiMutation = mutationHook(CreatePrivatePostSharedUiDocument);
export type EditPrivatePostSharedUiMutation = { updatePostMessage: { __typename: 'UpdatePostPayload'; post: { __typename: 'ActivePost'; id: string; message: string | null; lastModifiedAt: string | null } | null } | null };
export type EditPrivatePostSharedUiMutationVariables = { input: Types.UpdatePostMessageInput };
export const EditPrivatePostSharedUiDocument = document<EditPrivatePostSharedUiMutation, EditPrivatePostSharedUiMutationVariables>(`
mutation EditPrivatePostSharedUI($input: UpdatePostMessageInput!) {
  updatePostMessage(input: $input) {
    post {
      id
      message
      lastModifiedAt
    }
  }
}`, () => []);
export const useEditPrivatePostSharedUiMutation = mutationHook(EditPrivatePostSharedUiDocument);
export type DeletePrivatePostSharedUiMutation = { deletePost: { __typename: 'DeletePostPayload'; post: { __typename: 'DeletedPost'; id: string; deletedAt: string | null } | null } | null };
export type DeletePrivatePostSharedUiMutationVariables = { input: Types.DeletePostInput };
export const DeletePrivatePostSharedUiDocument = document<DeletePrivatePostSharedUiMutation, DeletePrivatePostSharedUiMutationVariables>(`
mutation DeletePrivatePostSharedUI($input: DeletePostInput!) {
  deletePost(input: $input) {
    post {
      id
      deletedAt
    }
  }
}`, () => []);
export const useDeletePrivatePostSharedUiMutation = mutationHook(DeletePrivatePostSharedUiDocument);
export type IsFeatureDisabledForUsersQuery = { isFeatureDisabledForUsers: Array<string> };
export type IsFeatureDisabledForUsersQueryVariables = { users: Array<string>; feature: Types.OvraAppsFeature };
export const IsFeatureDisabledForUsersDocument = document<IsFeatureDisabledForUsersQuery, IsFeatureDisabledForUsersQueryVariables>(`
query IsFeatureDisabledForUsers($users: [ID!]!, $feature: OvraAppsFeature!) {
  isFeatureDisabledForUsers(users: $users, feature: $feature)
}`, () => []);
export const useIsFeatureDisabledForUsersQuery = queryHook(IsFeatureDisabledForUsersDocument);
export const useIsFeatureDisabledForUsersLazyQuery = lazyQueryHook(IsFeatureDisabledForUsersDocument);
export type IsFeatureDisabledForUserQuery = { isFeatureDisabledForUser: boolean | null };
export type IsFeatureDisabledForUserQueryVariables = { user: string; feature: Types.OvraAppsFeature };
export const IsFeatureDisabledForUserDocument = document<IsFeatureDisabledForUserQuery, IsFeatureDisabledForUserQueryVariables>(`
query IsFeatureDisabledForUser($user: ID!, $feature: OvraAppsFeature!) {
  isFeatureDisabledForUser(user: $user, feature: $feature)
}`, () => []);
export const useIsFeatureDisabledForUserQuery = queryHook(IsFeatureDisabledForUserDocument);
export const useIsFeatureDisabledForUserLazyQuery = lazyQueryHook(IsFeatureDisabledForUserDocument);
export type SetFeatureStatusForUserMutation = { setFeatureStatusForUser: { __typename: 'UserFeatureStatus'; feature: Types.OvraAppsFeature | null; status: Types.FeatureStatus | null } | null };
export type SetFeatureStatusForUserMutationVariables = { user: string; feature: Types.OvraAppsFeature; status: Types.FeatureStatus };
export const SetFeatureStatusForUserDocument = document<SetFeatureStatusForUserMutation, SetFeatureStatusForUserMutationVariables>(`
mutation SetFeatureStatusForUser($user: ID!, $feature: OvraAppsFeature!, $status: FeatureStatus!) {
  setFeatureStatusForUser(user: $user, feature: $feature, status: $status) {
    feature
    status
  }
}`, () => []);
export const useSetFeatureStatusForUserMutation = mutationHook(SetFeatureStatusForUserDocument);
