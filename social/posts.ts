// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { type BaseChallengeNodeFragment, BaseChallengeNodeFragmentDoc } from '../circles/challenges';
import type * as Types from '../graphql/schemaTypes';
export type Avatar_UserFragment = { __typename: 'User'; userId: string; isBlocked: boolean | null; isBlocking: boolean | null; profile: { __typename: 'UserProfile'; picture: string | null; name: string | null; givenName: string | null; familyName: string | null; displayName: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null };
export const Avatar_UserFragmentDoc = document<Avatar_UserFragment, unknown>(`
fragment Avatar_User on User {
  userId
  isBlocked
  isBlocking
  profile {
    picture
    name
    givenName
    familyName
    displayName
  }
  fast {
    id
    start
    goalDuration
    end
  }
  ovrapoints(date: $date, pillarCodes: [ALL]) @include(if: $includeOvraPoints) {
    edges {
      node {
        code
        values {
          value
          target
          unit
          system
          code
        }
      }
    }
  }
}`, () => []);
export type Post_AttachmentV2Fragment = { __typename: 'Attachment'; account: string | null; authorId: string | null; externalId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; subType: string | null; thumbnails: Array<string> | null; type: Types.AttachmentType | null; url: string | null; fileName: string | null; status: Types.AttachmentStatus | null; originalUrl: string | null };
export const Post_AttachmentV2FragmentDoc = document<Post_AttachmentV2Fragment, unknown>(`
fragment Post_AttachmentV2 on Attachment {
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
  fileName
  status
  originalUrl
}`, () => []);
export type PostActions_ActivePostFragment = { __typename: 'ActivePost'; id: string; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string } | null; priority: Types.Priority | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null } }> } | null };
export const PostActions_ActivePostFragmentDoc = document<PostActions_ActivePostFragment, unknown>(`
fragment PostActions_ActivePost on ActivePost {
  id
  systemGenerated
  message
  author {
    userId
  }
  priority
  attachments
  attachmentsV2 {
    edges {
      node {
        type
        subType
        url
        externalId
        fileName
      }
    }
  }
}`, () => []);
export type WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment = { __typename: 'WeeklyCircleWinners'; winners: Array<{ __typename: 'WeeklyCircleWinner'; userId: string | null; user: { __typename: 'User'; patient: { __typename: 'Patient'; address: Array<{ __typename: 'Address'; country: string | null }> | null } | null; userId: string; isBlocked: boolean | null; isBlocking: boolean | null; profile: { __typename: 'UserProfile'; picture: string | null; name: string | null; givenName: string | null; familyName: string | null; displayName: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; place: number | null; weeklyZqp: number | null }> | null; date: string | null; infoCodes: Array<string> | null };
export const WeeklyCircleWinnersContent_WeeklyCircleWinnersFragmentDoc = document<WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment, unknown>(`
fragment WeeklyCircleWinnersContent_WeeklyCircleWinners on WeeklyCircleWinners {
  winners {
    userId
    user {
      patient {
        address {
          country
        }
      }
      ...Avatar_User
    }
    place
    weeklyZqp
  }
  date
  infoCodes
}`, () => [Avatar_UserFragmentDoc]);
export type SharedUiPost_PostFragment = { __typename: 'ActivePost'; id: string; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null; name: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null; account: string | null; authorId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; thumbnails: Array<string> | null; status: Types.AttachmentStatus | null; originalUrl: string | null } }> } | null; content: { __typename: 'PostContent'; type: Types.PostContentType | null; weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment | null; challengeId: string | null; challenge: BaseChallengeNodeFragment | null; users: Array<{ __typename: 'PostContentUser'; user: Avatar_UserFragment | null }> | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; metadata: unknown | null } | { __typename: 'DeletedPost'; id: string; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; deletedAt: string | null };
export const SharedUiPost_PostFragmentDoc = document<SharedUiPost_PostFragment, unknown>(`
fragment SharedUIPost_Post on Post {
  id
  priority
  replyCount
  createdAt
  status
  ... on DeletedPost {
    deletedAt
  }
  ... on ActivePost {
    ...PostActions_ActivePost
    message
    attachments
    attachmentsV2 {
      edges {
        node {
          ...Post_AttachmentV2
        }
      }
    }
    author {
      isBlocked
      profile {
        displayName
      }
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
    content {
      type
      weeklyCircleWinners {
        ...WeeklyCircleWinnersContent_WeeklyCircleWinners
      }
      challengeId
      challenge {
        ...BaseChallengeNode
      }
      users {
        user {
          ...Avatar_User
        }
      }
    }
    reactionTotals(includeCustomReactions: true) {
      type
      url
      count
      userHasReacted
    }
    status
    metadata
  }
}`, () => [PostActions_ActivePostFragmentDoc, Post_AttachmentV2FragmentDoc, Avatar_UserFragmentDoc, WeeklyCircleWinnersContent_WeeklyCircleWinnersFragmentDoc, BaseChallengeNodeFragmentDoc]);
export type SharedUiPost_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; owner: { __typename: 'User'; userId: string } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; includeLinks: boolean | null } | null } | null };
export const SharedUiPost_CircleFragmentDoc = document<SharedUiPost_CircleFragment, unknown>(`
fragment SharedUIPost_Circle on Circle {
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
      includeLinks
    }
  }
}`, () => []);
export type PostListItem_PostFragment = { __typename: 'ActivePost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; systemGenerated: boolean | null; message: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null; name: string | null; givenName: string | null; familyName: string | null } | null; patient: { __typename: 'Patient'; id: string; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null } | null; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: { __typename: 'Attachment'; type: Types.AttachmentType | null; subType: string | null; url: string | null; externalId: string | null; fileName: string | null; account: string | null; authorId: string | null; id: string; parentId: string | null; parentType: Types.ParentType | null; rootParentId: string | null; thumbnails: Array<string> | null; status: Types.AttachmentStatus | null; originalUrl: string | null } }> } | null; content: { __typename: 'PostContent'; type: Types.PostContentType | null; weeklyCircleWinners: WeeklyCircleWinnersContent_WeeklyCircleWinnersFragment | null; challengeId: string | null; challenge: BaseChallengeNodeFragment | null; users: Array<{ __typename: 'PostContentUser'; user: Avatar_UserFragment | null }> | null } | null; reactionTotals: Array<{ __typename: 'ReactionTotal'; type: string; url: string | null; count: number | null; userHasReacted: boolean | null }> | null; metadata: unknown | null } | { __typename: 'DeletedPost'; id: string; parentId: string | null; priority: Types.Priority | null; replyCount: number | null; createdAt: string | null; status: Types.PostStatus | null; deletedAt: string | null };
export const PostListItem_PostFragmentDoc = document<PostListItem_PostFragment, unknown>(`
fragment PostListItem_Post on Post {
  id
  parentId
  ...SharedUIPost_Post
}`, () => [SharedUiPost_PostFragmentDoc]);
export type PostListItem_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; owner: { __typename: 'User'; userId: string } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; includeLinks: boolean | null } | null } | null };
export const PostListItem_CircleFragmentDoc = document<PostListItem_CircleFragment, unknown>(`
fragment PostListItem_Circle on Circle {
  id
  ...SharedUIPost_Circle
}`, () => [SharedUiPost_CircleFragmentDoc]);
export type CreatePost_CircleFragment = { __typename: 'Circle'; id: string; isMember: boolean | null; owner: { __typename: 'User'; userId: string } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; includeLinks: boolean | null; includeImages: boolean | null } | null } | null; tovrikConfig: { __typename: 'TovrikConfig'; account: string | null; expertId: string | null } | null };
export const CreatePost_CircleFragmentDoc = document<CreatePost_CircleFragment, unknown>(`
fragment CreatePost_Circle on Circle {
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
      includeLinks
      includeImages
    }
  }
  tovrikConfig {
    account
    expertId
  }
}`, () => []);
export type PostQuery = { post: { __typename: 'ActivePost'; status: Types.PostStatus | null; id: string; attachments: Array<string> | null; attachmentsV2: { __typename: 'AttachmentConnection'; edges: Array<{ __typename: 'AttachmentEdge'; node: Post_AttachmentV2Fragment }> } | null } | { __typename: 'DeletedPost'; status: Types.PostStatus | null; id: string } | null };
export type PostQueryVariables = { id: string };
export const PostDocument = document<PostQuery, PostQueryVariables>(`
query Post($id: ID!) {
  post(id: $id) {
    status
    id
    ... on ActivePost {
      attachments
      attachmentsV2 {
        edges {
          node {
            ...Post_AttachmentV2
          }
        }
      }
      status
    }
  }
}`, () => [Post_AttachmentV2FragmentDoc]);
export const usePostQuery = queryHook(PostDocument);
export const usePostLazyQuery = lazyQueryHook(PostDocument);
export type UpdatePostMessageMutation = { updatePostMessage: { __typename: 'UpdatePostPayload'; post: { __typename: 'ActivePost'; id: string; message: string | null } | null } | null };
export type UpdatePostMessageMutationVariables = { input: Types.UpdatePostMessageInput };
export const UpdatePostMessageDocument = document<UpdatePostMessageMutation, UpdatePostMessageMutationVariables>(`
mutation UpdatePostMessage($input: UpdatePostMessageInput!) {
  updatePostMessage(input: $input) {
    post {
      id
      message
    }
  }
}`, () => []);
export const useUpdatePostMessageMutation = mutationHook(UpdatePostMessageDocument);
export type DeletePostMutation = { deletePost: { __typename: 'DeletePostPayload'; post: { __typename: 'DeletedPost'; id: string; deletedAt: string | null } | null } | null };
export type DeletePostMutationVariables = { input: Types.DeletePostInput };
export const DeletePostDocument = document<DeletePostMutation, DeletePostMutationVariables>(`
mutation DeletePost($input: DeletePostInput!) {
  deletePost(input: $input) {
    post {
      id
      deletedAt
    }
  }
}`, () => []);
export const useDeletePostMutation = mutationHook(DeletePostDocument);
export type ReportInappropriateContentMutation = { reportInappropriatePost: boolean | null };
export type ReportInappropriateContentMutationVariables = { input: Types.ReportInappropriatePostInput };
export const ReportInappropriateContentDocument = document<ReportInappropriateContentMutation, ReportInappropriateContentMutationVariables>(`
mutation ReportInappropriateContent($input: ReportInappropriatePostInput!) {
  reportInappropriatePost(input: $input)
}`, () => []);
export const useReportInappropriateContentMutation = mutationHook(ReportInappropriateContentDocument);
export type CreatePostUserSettingsQuery = { circle: { __typename: 'Circle'; id: string; isMember: boolean | null; owner: { __typename: 'User'; userId: string } | null; managingGroups: { __typename: 'CircleManagingGroupsConnection'; edges: Array<{ __typename: 'CircleManagingGroupsEdge'; role: Types.CircleManagingGroupsUserRole | null; node: { __typename: 'User'; userId: string } }> } | null; forumSettings: { __typename: 'ForumSettings'; userSettings: { __typename: 'UserSettings'; includeLinks: boolean | null; includeImages: boolean | null } | null } | null; tovrikConfig: { __typename: 'TovrikConfig'; account: string | null; expertId: string | null } | null } | null };
export type CreatePostUserSettingsQueryVariables = { id: string };
export const CreatePostUserSettingsDocument = document<CreatePostUserSettingsQuery, CreatePostUserSettingsQueryVariables>(`
query CreatePostUserSettings($id: ID!) {
  circle(id: $id) {
    id
    ...CreatePost_Circle
  }
}`, () => [CreatePost_CircleFragmentDoc]);
export const useCreatePostUserSettingsQuery = queryHook(CreatePostUserSettingsDocument);
export const useCreatePostUserSettingsLazyQuery = lazyQueryHook(CreatePostUserSettingsDocument);
