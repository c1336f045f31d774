// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook, mutationHook } from '../graphql/hooks';
import { type BasicGoalFragment, BasicGoalFragmentDoc } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type CreateGoalMutationMutation = { createGoal: BasicGoalFragment | null };
export type CreateGoalMutationMutationVariables = { goal: Types.GoalIn };
export const CreateGoalMutationDocument = document<CreateGoalMutationMutation, CreateGoalMutationMutationVariables>(`
mutation CreateGoalMutation($goal: GoalIn!) {
  createGoal(goal: $goal) {
    ...BasicGoal
  }
}`, () => [BasicGoalFragmentDoc]);
export const useCreateGoalMutationMutation = mutationHook(CreateGoalMutationDocument);
export type GetLastGoalByTypeQueryGoalsConnectionFragment = { __typename: 'GoalsConnection'; edges: Array<{ __typename: 'GoalEdge'; node: BasicGoalFragment }> };
export const GetLastGoalByTypeQueryGoalsConnectionFragmentDoc = document<GetLastGoalByTypeQueryGoalsConnectionFragment, unknown>(`
fragment GetLastGoalByTypeQueryGoalsConnection on GoalsConnection {
  edges {
    node {
      ...BasicGoal
    }
  }
}`, () => [BasicGoalFragmentDoc]);
export type GetLastGoalByTypeQueryQuery = { patient: { __typename: 'Patient'; id: string; goalsConnection: GetLastGoalByTypeQueryGoalsConnectionFragment | null } | null };
export type GetLastGoalByTypeQueryQueryVariables = { measure?: string | null; startDate?: Array<string> | null };
export const GetLastGoalByTypeQueryDocument = document<GetLastGoalByTypeQueryQuery, GetLastGoalByTypeQueryQueryVariables>(`
query GetLastGoalByTypeQuery($measure: String, $startDate: [String!]) {
  patient {
    id
    goalsConnection(
      measure: $measure
      startDate: $startDate
      sort: "-startDate"
      first: 1
    ) {
      ...GetLastGoalByTypeQueryGoalsConnection
    }
  }
}`, () => [GetLastGoalByTypeQueryGoalsConnectionFragmentDoc]);
export const useGetLastGoalByTypeQueryQuery = queryHook(GetLastGoalByTypeQueryDocument);
export const useGetLastGoalByTypeQueryLazyQuery = lazyQueryHook(GetLastGoalByTypeQueryDocument);
