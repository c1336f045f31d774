// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { Avatar_UserFragmentDoc } from './posts';
import type * as Types from '../graphql/schemaTypes';
export type UseToggleReaction_PostFragment = { __typename: 'ActivePost'; id: string; reactionTotals: Array<{ __typename: 'ReactionTotal'; count: number | null; type: string; url: string | null; userHasReacted: boolean | null }> | null } | { __typename: 'DeletedPost'; id: string };
export const UseToggleReaction_PostFragmentDoc = document<UseToggleReaction_PostFragment, unknown>(`
fragment useToggleReaction_Post on Post {
  id
  ... on ActivePost {
    reactionTotals(includeCustomReactions: true) {
      count
      type
      url
      userHasReacted
    }
  }
}`, () => []);
export type CreateReactionMutation = { createReaction: { __typename: 'CreateReactionPayload'; reaction: { __typename: 'Reaction'; id: string; postId: string | null; userId: string | null; type: string | null } | null } | null };
export type CreateReactionMutationVariables = { input: Types.CreateReactionInput };
export const CreateReactionDocument = document<CreateReactionMutation, CreateReactionMutationVariables>(`
mutation CreateReaction($input: CreateReactionInput!) {
  createReaction(input: $input) {
    reaction {
      id
      postId
      userId
      type
    }
  }
}`, () => []);
export const useCreateReactionMutation = mutationHook(CreateReactionDocument);
export type UndoReactionMutation = { undoReaction: { __typename: 'UndoReactionPayload'; reaction: { __typename: 'Reaction'; id: string; postId: string | null; userId: string | null; type: string | null } | null } | null };
export type UndoReactionMutationVariables = { input: Types.UndoReactionInput };
export const UndoReactionDocument = document<UndoReactionMutation, UndoReactionMutationVariables>(`
mutation UndoReaction($input: UndoReactionInput!) {
  undoReaction(input: $input) {
    reaction {
      id
      postId
      userId
      type
    }
  }
}`, () => []);
export const useUndoReactionMutation = mutationHook(UndoReactionDocument);
export type ListItem_ReactionFragment = { __typename: 'Reaction'; id: string; type: string | null; author: { __typename: 'User'; userId: string; isBlocked: boolean | null; isBlocking: boolean | null; profile: { __typename: 'UserProfile'; picture: string | null; name: string | null; givenName: string | null; familyName: string | null; displayName: string | null } | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null } | null; ovrapoints?: { __typename: 'OvraPointsInfoConnection'; edges: Array<{ __typename: 'OvraPointsInfoEdge'; node: { __typename: 'OvraPointsInfo'; code: string | null; values: Array<{ __typename: 'OvraPointsValue'; value: number | null; target: number | null; unit: string | null; system: string | null; code: string | null }> | null } }> } | null; patient: { __typename: 'Patient'; address: Array<{ __typename: 'Address'; country: string | null }> | null } | null } | null };
export const ListItem_ReactionFragmentDoc = document<ListItem_ReactionFragment, unknown>(`
fragment ListItem_Reaction on Reaction {
  id
  type
  author {
    ...Avatar_User
    patient {
      address {
        country
      }
    }
  }
}`, () => [Avatar_UserFragmentDoc]);
export type ReactionListQuery = { reactions: { __typename: 'ReactionConnection'; edges: Array<{ __typename: 'ReactionEdge'; node: ListItem_ReactionFragment }>; pageInfo: { __typename: 'PageInfo'; hasNextPage: boolean; endCursor: string | null } } | null };
export type ReactionListQueryVariables = { postId: string; type: string; date: string; includeOvraPoints: boolean; after?: string | null };
export const ReactionListDocument = document<ReactionListQuery, ReactionListQueryVariables>(`
query ReactionList($postId: ID!, $type: Emoji!, $date: String!, $includeOvraPoints: Boolean!, $after: String) {
  reactions(postId: $postId, type: $type, after: $after) {
    edges {
      node {
        ...ListItem_Reaction
      }
    }
    pageInfo {
      hasNextPage
      endCursor
    }
  }
}`, () => [ListItem_ReactionFragmentDoc]);
export const useReactionListQuery = queryHook(ReactionListDocument);
export const useReactionListLazyQuery = lazyQueryHook(ReactionListDocument);
