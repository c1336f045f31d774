// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../../graphql/hooks';
import { type BasicUserFragment, BasicUserFragmentDoc, type PrivateMessageUserFragment, PrivateMessageUserFragmentDoc } from '../../graphql/mainApiFragments';
import type * as Types from '../../graphql/schemaTypes';
export type BasicNotificationFragment = { __typename: 'SurveyAssignedNotification'; id: string; fullText: string | null; time: string | null; account: string | null; projectId: string | null; questionnaireResponseId: string | null; surveyName: string | null; organizationName: string | null } | { __typename: 'OpenPillarNotification'; id: string; fullText: string | null; time: string | null; pillarType: Types.PillarType | null; messageId: string | null; notificationBody: string | null } | { __typename: 'EngagementNotification'; id: string; fullText: string | null; time: string | null; messageId: string | null; showInApps: Array<Types.Apps> | null; icon: string | null; notificationLink: { __typename: 'NotificationLink'; target: string | null; params: string | null } | null } | { __typename: 'SubscribedToCircleNotification'; id: string; fullText: string | null; time: string | null; circleId: string | null; circle: { __typename: 'Circle'; name: string | null } | null } | { __typename: 'InappropriatePostNotification'; id: string; fullText: string | null; time: string | null; post: { __typename: 'ActivePost' | 'DeletedPost'; id: string; originalPost: { __typename: 'ActivePost' | 'DeletedPost'; id: string } | null } | null; inappropriatePostId: string | null } | { __typename: 'PostReplyNotification'; id: string; fullText: string | null; time: string | null; post: { __typename: 'ActivePost' | 'DeletedPost'; id: string; originalPost: { __typename: 'ActivePost' | 'DeletedPost'; id: string } | null } | null; replyPostId: string | null; replyPostUserId: string | null; replyPost: { __typename: 'ActivePost'; id: string; author: BasicUserFragment | null; circle: { __typename: 'Circle'; id: string; name: string | null } | null } | { __typename: 'DeletedPost'; id: string } | null } | { __typename: 'ReactionNotification'; id: string; fullText: string | null; time: string | null; notificationUserId: string | null; post: { __typename: 'ActivePost' | 'DeletedPost'; id: string; originalPost: { __typename: 'ActivePost' | 'DeletedPost'; id: string } | null } | null } | { __typename: 'CircleAdminPostNotification'; id: string; fullText: string | null; time: string | null; authorId: string | null; postId: string | null; circleId: string | null; post: { __typename: 'ActivePost'; id: string; author: BasicUserFragment | null; circle: { __typename: 'Circle'; id: string; name: string | null; isMember: boolean | null } | null } | { __typename: 'DeletedPost'; id: string } | null } | { __typename: 'FollowerNotification'; id: string; fullText: string | null; time: string | null; parentPostId: string | null; replyPostId: string | null; notificationUserId: string | null } | { __typename: 'WeeklyWinnersPostNotification' | 'ChallengeStartedPostNotification' | 'ChallengeWinnersPostNotification' | 'ChallengeRaffleWinnersPostNotification'; id: string; fullText: string | null; time: string | null; postId: string | null; circleId: string | null } | { __typename: 'PrivatePostNotification'; id: string; fullText: string | null; time: string | null; postId: string | null; post: { __typename: 'ActivePost'; id: string; author: PrivateMessageUserFragment | null } | { __typename: 'DeletedPost'; id: string } | null } | { __typename: 'CircleAnnouncementNotification' | 'HomeScreenNotification' | 'SentPrivateUpdateNotification' | 'TagInUpdateNotification' | 'UpdateCommentNotification' | 'UpdateLikeNotification'; id: string; fullText: string | null; time: string | null };
export const BasicNotificationFragmentDoc = document<BasicNotificationFragment, unknown>(`
fragment BasicNotification on Notification {
  id
  fullText
  time
  ... on SurveyAssignedNotification {
    account
    projectId
    questionnaireResponseId
    surveyName
    organizationName
  }
  ... on OpenPillarNotification {
    pillarType
    messageId
    notificationBody
  }
  ... on EngagementNotification {
    messageId
    showInApps
    icon
    notificationLink {
      target
      params
    }
  }
  ... on SubscribedToCircleNotification {
    circleId
    circle {
      name
    }
  }
  ... on InappropriatePostNotification {
    post {
      id
      originalPost {
        id
      }
    }
    inappropriatePostId
  }
  ... on PostReplyNotification {
    post {
      id
      originalPost {
        id
      }
    }
    replyPostId
    replyPostUserId
    replyPost {
      id
      ... on ActivePost {
        author {
          ...BasicUser
        }
        circle {
          id
          name
        }
      }
    }
  }
  ... on CircleAdminPostNotification {
    authorId
    postId
    circleId
    post {
      id
      ... on ActivePost {
        author {
          ...BasicUser
        }
        circle {
          id
          name
          isMember
        }
      }
    }
  }
  ... on PrivatePostNotification {
    postId
    post {
      id
      ... on ActivePost {
        author {
          ...PrivateMessageUser
        }
      }
    }
  }
  ... on ReactionNotification {
    notificationUserId
    post {
      id
      originalPost {
        id
      }
    }
  }
  ... on FollowerNotification {
    parentPostId
    replyPostId
    notificationUserId
  }
  ... on WeeklyWinnersPostNotification {
    postId
    circleId
  }
  ... on ChallengeStartedPostNotification {
    postId
    circleId
  }
  ... on ChallengeWinnersPostNotification {
    postId
    circleId
  }
  ... on ChallengeRaffleWinnersPostNotification {
    postId
    circleId
  }
}`, () => [BasicUserFragmentDoc, PrivateMessageUserFragmentDoc]);
export type NotificationsCountQueryQuery = { notificationsForUser: { __typename: 'NotificationsConnection'; edges: Array<{ __typename: 'NotificationEdge'; node: { __typename: 'SurveyAssignedNotification' | 'OpenPillarNotification' | 'SubscribedToCircleNotification' | 'InappropriatePostNotification' | 'ReactionNotification' | 'FollowerNotification' | 'WeeklyWinnersPostNotification' | 'ChallengeStartedPostNotification' | 'ChallengeWinnersPostNotification' | 'ChallengeRaffleWinnersPostNotification' | 'CircleAnnouncementNotification' | 'HomeScreenNotification' | 'SentPrivateUpdateNotification' | 'TagInUpdateNotification' | 'UpdateCommentNotification' | 'UpdateLikeNotification'; id: string; time: string | null } | { __typename: 'EngagementNotification'; id: string; time: string | null; showInApps: Array<Types.Apps> | null } | { __typename: 'PostReplyNotification'; id: string; time: string | null; replyPost: { __typename: 'ActivePost'; id: string; circle: { __typename: 'Circle'; id: string } | null } | { __typename: 'DeletedPost'; id: string } | null } | { __typename: 'CircleAdminPostNotification'; id: string; time: string | null; post: { __typename: 'ActivePost'; id: string; circle: { __typename: 'Circle'; id: string; isMember: boolean | null } | null } | { __typename: 'DeletedPost'; id: string } | null } | { __typename: 'PrivatePostNotification'; id: string; time: string | null; postId: string | null; post: { __typename: 'ActivePost' | 'DeletedPost'; id: string } | null } }>; pageInfo: { __typename: 'PageInfo'; hasNextPage: boolean; endCursor: string | null } } | null };
export type NotificationsCountQueryQueryVariables = { include?: Types.NotificationsForUserInclude | null };
export const NotificationsCountQueryDocument = document<NotificationsCountQueryQuery, NotificationsCountQueryQueryVariables>(`
query NotificationsCountQuery($include: NotificationsForUserInclude) {
  notificationsForUser(include: $include) {
    edges {
      node {
        id
        time
        ... on EngagementNotification {
          showInApps
        }
        ... on PrivatePostNotification {
          postId
          post {
            id
          }
        }
        ... on CircleAdminPostNotification {
          post {
            id
            ... on ActivePost {
              circle {
                id
                isMember
              }
            }
          }
        }
        ... on PostReplyNotification {
          replyPost {
            id
            ... on ActivePost {
              circle {
                id
              }
            }
          }
        }
      }
    }
    pageInfo {
      hasNextPage
      endCursor
    }
  }
}`, () => []);
export const useNotificationsCountQueryQuery = queryHook(NotificationsCountQueryDocument);
export const useNotificationsCountQueryLazyQuery = lazyQueryHook(NotificationsCountQueryDocument);
export type NotificationsListQueryQuery = { notificationsForUser: { __typename: 'NotificationsConnection'; edges: Array<{ __typename: 'NotificationEdge'; node: BasicNotificationFragment }>; pageInfo: { __typename: 'PageInfo'; hasNextPage: boolean; endCursor: string | null } } | null };
export type NotificationsListQueryQueryVariables = { first?: number | null; after?: string | null; include?: Types.NotificationsForUserInclude | null };
export const NotificationsListQueryDocument = document<NotificationsListQueryQuery, NotificationsListQueryQueryVariables>(`
query NotificationsListQuery($first: Int, $after: String, $include: NotificationsForUserInclude) {
  notificationsForUser(first: $first, after: $after, include: $include) {
    edges {
      node {
        ...BasicNotification
      }
    }
    pageInfo {
      hasNextPage
      endCursor
    }
  }
}`, () => [BasicNotificationFragmentDoc]);
export const useNotificationsListQueryQuery = queryHook(NotificationsListQueryDocument);
export const useNotificationsListQueryLazyQuery = lazyQueryHook(NotificationsListQueryDocument);
export type DeleteNotificationMutationMutation = { deleteNotification: boolean | null };
export type DeleteNotificationMutationMutationVariables = { id: string };
export const DeleteNotificationMutationDocument = document<DeleteNotificationMutationMutation, DeleteNotificationMutationMutationVariables>(`
mutation DeleteNotificationMutation($id: ID!) {
  deleteNotification(id: $id)
}`, () => []);
export const useDeleteNotificationMutationMutation = mutationHook(DeleteNotificationMutationDocument);
