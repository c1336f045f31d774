// biome-ignore-all format: made by codegen, do not edit
// biome-ignore-all lint: made by codegen, do not edit
// biome-ignore-all assist: made by codegen, do not edit
import { document } from '../graphql/document';
import { queryHook, lazyQueryHook } from '../graphql/hooks';
import { type MoodV2Fragment, MoodV2FragmentDoc } from '../graphql/mainApiFragments';
import type * as Types from '../graphql/schemaTypes';
export type BaseChallengeFragment = { __typename: 'CompletionChallenge' | 'CompetitionChallenge' | 'TeamCompletionChallenge' | 'TeamCompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null };
export const BaseChallengeFragmentDoc = document<BaseChallengeFragment, unknown>(`
fragment BaseChallenge on BaseChallenge {
  id
  sourceCircleId
  circleId
  name
  mode
  startDate
  endDate
  description
}`, () => []);
export type FullCompletionActivityConfigFragment = { __typename: 'CompletionActivityConfig'; metric: Types.Metric | null; threshold: number | null; thresholdCount: number | null };
export const FullCompletionActivityConfigFragmentDoc = document<FullCompletionActivityConfigFragment, unknown>(`
fragment FullCompletionActivityConfig on CompletionActivityConfig {
  metric
  threshold
  thresholdCount
}`, () => []);
export type FullCompetitionActivityConfigFragment = { __typename: 'CompetitionActivityConfig'; metric: Types.Metric | null };
export const FullCompetitionActivityConfigFragmentDoc = document<FullCompetitionActivityConfigFragment, unknown>(`
fragment FullCompetitionActivityConfig on CompetitionActivityConfig {
  metric
}`, () => []);
export type FullRewardConfigFragment = { __typename: 'RewardConfig'; reward: number | null };
export const FullRewardConfigFragmentDoc = document<FullRewardConfigFragment, unknown>(`
fragment FullRewardConfig on RewardConfig {
  reward
}`, () => []);
export type FullTeamRequirementsFragment = { __typename: 'TeamRequirements'; minParticipants: number | null; maxParticipants: number | null };
export const FullTeamRequirementsFragmentDoc = document<FullTeamRequirementsFragment, unknown>(`
fragment FullTeamRequirements on TeamRequirements {
  minParticipants
  maxParticipants
}`, () => []);
export type FullPageInfoFragment = { __typename: 'PageInfo'; endCursor: string | null; hasNextPage: boolean };
export const FullPageInfoFragmentDoc = document<FullPageInfoFragment, unknown>(`
fragment FullPageInfo on PageInfo {
  endCursor
  hasNextPage
}`, () => []);
export type BaseParticipantFragment = { __typename: 'CompletionChallengeParticipant' | 'CompetitionChallengeParticipant'; userId: string; challengeId: string; status: Types.ParticipantStatus | null };
export const BaseParticipantFragmentDoc = document<BaseParticipantFragment, unknown>(`
fragment BaseParticipant on BaseParticipant {
  userId
  challengeId
  status
}`, () => []);
export type FullCompletionFragment = { __typename: 'Completion'; value: number | null; effectiveDate: string | null; completesThreshold: boolean | null };
export const FullCompletionFragmentDoc = document<FullCompletionFragment, unknown>(`
fragment FullCompletion on Completion {
  value
  effectiveDate
  completesThreshold
}`, () => []);
export type ChallengeUserFragment = { __typename: 'User'; userId: string; isCurrentUser: boolean; isBlocked: boolean | null; isBlocking: boolean | null; fast: { __typename: 'Fast'; id: string; start: string | null; goalDuration: number | null; end: string | null; isStale: boolean | null; deleted: boolean | null } | null; profile: { __typename: 'UserProfile'; displayName: string | null; picture: string | null } | null; moodV2: MoodV2Fragment | null; patient: { __typename: 'Patient'; id: string; privacyPreferences: { __typename: 'PatientPrivacyPreferences'; DEMOGRAPHIC: Types.PrivacyPreferenceSetting | null } | null; address: Array<{ __typename: 'Address'; country: string | null; state: string | null; city: string | null }> | null } | null };
export const ChallengeUserFragmentDoc = document<ChallengeUserFragment, unknown>(`
fragment ChallengeUser on User {
  userId
  isCurrentUser @client
  isBlocked
  isBlocking
  fast {
    id
    start
    goalDuration
    end
    isStale
    deleted
  }
  profile {
    displayName
    picture
  }
  moodV2 {
    ...MoodV2
  }
  patient {
    id
    privacyPreferences {
      DEMOGRAPHIC
    }
    address {
      country
      state
      city
    }
  }
}`, () => [MoodV2FragmentDoc]);
export type FullCompletionChallengeParticipantFragment = { __typename: 'CompletionChallengeParticipant'; userId: string; challengeId: string; status: Types.ParticipantStatus | null; completions: Array<FullCompletionFragment> | null; completed: boolean | null; user: ChallengeUserFragment | null };
export const FullCompletionChallengeParticipantFragmentDoc = document<FullCompletionChallengeParticipantFragment, unknown>(`
fragment FullCompletionChallengeParticipant on CompletionChallengeParticipant {
  ...BaseParticipant
  completions {
    ...FullCompletion
  }
  completed
  user {
    ...ChallengeUser
  }
}`, () => [BaseParticipantFragmentDoc, FullCompletionFragmentDoc, ChallengeUserFragmentDoc]);
export type FullCompetitionChallengeParticipantFragment = { __typename: 'CompetitionChallengeParticipant'; userId: string; challengeId: string; status: Types.ParticipantStatus | null; total: number | null; rank: number | null; user: ChallengeUserFragment | null };
export const FullCompetitionChallengeParticipantFragmentDoc = document<FullCompetitionChallengeParticipantFragment, unknown>(`
fragment FullCompetitionChallengeParticipant on CompetitionChallengeParticipant {
  ...BaseParticipant
  total
  rank
  user {
    ...ChallengeUser
  }
}`, () => [BaseParticipantFragmentDoc, ChallengeUserFragmentDoc]);
export type BaseCompletionChallengeFragment = { __typename: 'CompletionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompletionActivityConfigFragment | null; raffleWinners: number | null; completionRewardConfig: FullRewardConfigFragment | null; myStatus: FullCompletionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; participantCount: number | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null };
export const BaseCompletionChallengeFragmentDoc = document<BaseCompletionChallengeFragment, unknown>(`
fragment BaseCompletionChallenge on CompletionChallenge {
  ...BaseChallenge
  activityConfig {
    ...FullCompletionActivityConfig
  }
  raffleWinners
  completionRewardConfig: rewardConfig {
    ...FullRewardConfig
  }
  myStatus {
    ...FullCompletionChallengeParticipant
  }
  sourceCircle {
    id
    name
    owningAccount {
      id
      name
      logo
    }
    isMember
    circleStats {
      memberCount
    }
  }
  participantCount
  circle {
    id
    name
    owner {
      userId
    }
    purpose
    isMember
  }
}`, () => [BaseChallengeFragmentDoc, FullCompletionActivityConfigFragmentDoc, FullRewardConfigFragmentDoc, FullCompletionChallengeParticipantFragmentDoc]);
export type BaseCompetitionChallengeFragment = { __typename: 'CompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; myStatus: FullCompetitionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null };
export const BaseCompetitionChallengeFragmentDoc = document<BaseCompetitionChallengeFragment, unknown>(`
fragment BaseCompetitionChallenge on CompetitionChallenge {
  ...BaseChallenge
  activityConfig {
    ...FullCompetitionActivityConfig
  }
  competitionRewardConfig: rewardConfig {
    ...FullRewardConfig
  }
  myStatus {
    ...FullCompetitionChallengeParticipant
  }
  sourceCircle {
    id
    name
    owningAccount {
      id
      name
      logo
    }
    isMember
    circleStats {
      memberCount
    }
  }
  circle {
    id
    name
    owner {
      userId
    }
    purpose
    isMember
  }
  participantCount
}`, () => [BaseChallengeFragmentDoc, FullCompetitionActivityConfigFragmentDoc, FullRewardConfigFragmentDoc, FullCompetitionChallengeParticipantFragmentDoc]);
export type BaseTeamCompletionChallengeFragment = { __typename: 'TeamCompletionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompletionActivityConfigFragment | null; completionRewardConfig: FullRewardConfigFragment | null; raffleWinners: number | null; teamRequirements: FullTeamRequirementsFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null };
export const BaseTeamCompletionChallengeFragmentDoc = document<BaseTeamCompletionChallengeFragment, unknown>(`
fragment BaseTeamCompletionChallenge on TeamCompletionChallenge {
  ...BaseChallenge
  activityConfig {
    ...FullCompletionActivityConfig
  }
  completionRewardConfig: rewardConfig {
    ...FullRewardConfig
  }
  raffleWinners
  teamRequirements {
    ...FullTeamRequirements
  }
  sourceCircle {
    id
    name
    owningAccount {
      id
      name
      logo
    }
    isMember
    circleStats {
      memberCount
    }
  }
  circle {
    id
    name
    owner {
      userId
    }
    purpose
    isMember
  }
  participantCount
}`, () => [BaseChallengeFragmentDoc, FullCompletionActivityConfigFragmentDoc, FullRewardConfigFragmentDoc, FullTeamRequirementsFragmentDoc]);
export type BaseTeamCompetitionChallengeFragment = { __typename: 'TeamCompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; teamRequirements: FullTeamRequirementsFragment | null; participantCount: number | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null };
export const BaseTeamCompetitionChallengeFragmentDoc = document<BaseTeamCompetitionChallengeFragment, unknown>(`
fragment BaseTeamCompetitionChallenge on TeamCompetitionChallenge {
  ...BaseChallenge
  activityConfig {
    ...FullCompetitionActivityConfig
  }
  competitionRewardConfig: rewardConfig {
    ...FullRewardConfig
  }
  teamRequirements {
    ...FullTeamRequirements
  }
  participantCount
  sourceCircle {
    id
    name
    owningAccount {
      id
      name
      logo
    }
    isMember
    circleStats {
      memberCount
    }
  }
  circle {
    id
    name
    owner {
      userId
    }
    purpose
    isMember
  }
}`, () => [BaseChallengeFragmentDoc, FullCompetitionActivityConfigFragmentDoc, FullRewardConfigFragmentDoc, FullTeamRequirementsFragmentDoc]);
export type BaseTeamFragment = { __typename: 'CompletionChallengeTeam' | 'CompetitionChallengeTeam'; id: string; challengeId: string | null; status: Types.TeamStatus | null; lastUpdated: string | null };
export const BaseTeamFragmentDoc = document<BaseTeamFragment, unknown>(`
fragment BaseTeam on BaseTeam {
  id
  challengeId
  status
  lastUpdated
}`, () => []);
export type BaseCompletionChallengeTeamFragment = { __typename: 'CompletionChallengeTeam'; id: string; challengeId: string | null; status: Types.TeamStatus | null; lastUpdated: string | null };
export const BaseCompletionChallengeTeamFragmentDoc = document<BaseCompletionChallengeTeamFragment, unknown>(`
fragment BaseCompletionChallengeTeam on CompletionChallengeTeam {
  ...BaseTeam
}`, () => [BaseTeamFragmentDoc]);
export type BaseCompetitionChallengeTeamFragment = { __typename: 'CompetitionChallengeTeam'; id: string; challengeId: string | null; status: Types.TeamStatus | null; lastUpdated: string | null };
export const BaseCompetitionChallengeTeamFragmentDoc = document<BaseCompetitionChallengeTeamFragment, unknown>(`
fragment BaseCompetitionChallengeTeam on CompetitionChallengeTeam {
  ...BaseTeam
}`, () => [BaseTeamFragmentDoc]);
export type PartialCompletionChallengeTeamFragment = { __typename: 'CompletionChallengeTeam'; id: string; challengeId: string | null; status: Types.TeamStatus | null; lastUpdated: string | null; participants: { __typename: 'CompletionChallengeParticipantConnection'; edges: Array<{ __typename: 'CompletionChallengeParticipantEdge'; node: FullCompletionChallengeParticipantFragment }> } | null };
export const PartialCompletionChallengeTeamFragmentDoc = document<PartialCompletionChallengeTeamFragment, unknown>(`
fragment PartialCompletionChallengeTeam on CompletionChallengeTeam {
  ...BaseCompletionChallengeTeam
  participants(pageOptions: {first: 5}) {
    edges {
      node {
        ...FullCompletionChallengeParticipant
      }
    }
  }
}`, () => [BaseCompletionChallengeTeamFragmentDoc, FullCompletionChallengeParticipantFragmentDoc]);
export type PartialCompetitionChallengeTeamFragment = { __typename: 'CompetitionChallengeTeam'; id: string; challengeId: string | null; status: Types.TeamStatus | null; lastUpdated: string | null; participants: { __typename: 'CompetitionChallengeParticipantConnection'; edges: Array<{ __typename: 'CompetitionChallengeParticipantEdge'; node: FullCompetitionChallengeParticipantFragment }> } | null };
export const PartialCompetitionChallengeTeamFragmentDoc = document<PartialCompetitionChallengeTeamFragment, unknown>(`
fragment PartialCompetitionChallengeTeam on CompetitionChallengeTeam {
  ...BaseCompetitionChallengeTeam
  participants(pageOptions: {first: 5}) {
    edges {
      node {
        ...FullCompetitionChallengeParticipant
      }
    }
  }
}`, () => [BaseCompetitionChallengeTeamFragmentDoc, FullCompetitionChallengeParticipantFragmentDoc]);
export type PartialCompletionChallengeFragment = { __typename: 'CompletionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompletionActivityConfigFragment | null; raffleWinners: number | null; completionRewardConfig: FullRewardConfigFragment | null; myStatus: FullCompletionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; participantCount: number | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participants: { __typename: 'CompletionChallengeParticipantConnection'; edges: Array<{ __typename: 'CompletionChallengeParticipantEdge'; node: FullCompletionChallengeParticipantFragment }> } | null };
export const PartialCompletionChallengeFragmentDoc = document<PartialCompletionChallengeFragment, unknown>(`
fragment PartialCompletionChallenge on CompletionChallenge {
  ...BaseCompletionChallenge
  participants(pageOptions: {first: 5}) {
    edges {
      node {
        ...FullCompletionChallengeParticipant
      }
    }
  }
}`, () => [BaseCompletionChallengeFragmentDoc, FullCompletionChallengeParticipantFragmentDoc]);
export type PartialCompetitionChallengeFragment = { __typename: 'CompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; myStatus: FullCompetitionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null; participants: { __typename: 'CompetitionChallengeParticipantConnection'; edges: Array<{ __typename: 'CompetitionChallengeParticipantEdge'; node: FullCompetitionChallengeParticipantFragment }> } | null };
export const PartialCompetitionChallengeFragmentDoc = document<PartialCompetitionChallengeFragment, unknown>(`
fragment PartialCompetitionChallenge on CompetitionChallenge {
  ...BaseCompetitionChallenge
  participants(pageOptions: {first: 5}) {
    edges {
      node {
        ...FullCompetitionChallengeParticipant
      }
    }
  }
}`, () => [BaseCompetitionChallengeFragmentDoc, FullCompetitionChallengeParticipantFragmentDoc]);
export type PartialTeamCompletionChallengeFragment = { __typename: 'TeamCompletionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompletionActivityConfigFragment | null; completionRewardConfig: FullRewardConfigFragment | null; raffleWinners: number | null; teamRequirements: FullTeamRequirementsFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null; teams: { __typename: 'CompletionChallengeTeamConnection'; edges: Array<{ __typename: 'CompletionChallengeTeamEdge'; node: PartialCompletionChallengeTeamFragment }> } | null };
export const PartialTeamCompletionChallengeFragmentDoc = document<PartialTeamCompletionChallengeFragment, unknown>(`
fragment PartialTeamCompletionChallenge on TeamCompletionChallenge {
  ...BaseTeamCompletionChallenge
  teams(pageOptions: {first: 5}) {
    edges {
      node {
        ...PartialCompletionChallengeTeam
      }
    }
  }
}`, () => [BaseTeamCompletionChallengeFragmentDoc, PartialCompletionChallengeTeamFragmentDoc]);
export type PartialTeamCompetitionChallengeFragment = { __typename: 'TeamCompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; teamRequirements: FullTeamRequirementsFragment | null; participantCount: number | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; teams: { __typename: 'CompetitionChallengeTeamConnection'; edges: Array<{ __typename: 'CompetitionChallengeTeamEdge'; node: PartialCompetitionChallengeTeamFragment }> } | null };
export const PartialTeamCompetitionChallengeFragmentDoc = document<PartialTeamCompetitionChallengeFragment, unknown>(`
fragment PartialTeamCompetitionChallenge on TeamCompetitionChallenge {
  ...BaseTeamCompetitionChallenge
  teams(pageOptions: {first: 5}) {
    edges {
      node {
        ...PartialCompetitionChallengeTeam
      }
    }
  }
}`, () => [BaseTeamCompetitionChallengeFragmentDoc, PartialCompetitionChallengeTeamFragmentDoc]);
export type BaseChallengeNodeFragment = { __typename: 'CompletionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompletionActivityConfigFragment | null; raffleWinners: number | null; completionRewardConfig: FullRewardConfigFragment | null; myStatus: FullCompletionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; participantCount: number | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participants: { __typename: 'CompletionChallengeParticipantConnection'; edges: Array<{ __typename: 'CompletionChallengeParticipantEdge'; node: FullCompletionChallengeParticipantFragment }> } | null } | { __typename: 'CompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; myStatus: FullCompetitionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null; participants: { __typename: 'CompetitionChallengeParticipantConnection'; edges: Array<{ __typename: 'CompetitionChallengeParticipantEdge'; node: FullCompetitionChallengeParticipantFragment }> } | null } | { __typename: 'TeamCompletionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompletionActivityConfigFragment | null; completionRewardConfig: FullRewardConfigFragment | null; raffleWinners: number | null; teamRequirements: FullTeamRequirementsFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null; teams: { __typename: 'CompletionChallengeTeamConnection'; edges: Array<{ __typename: 'CompletionChallengeTeamEdge'; node: PartialCompletionChallengeTeamFragment }> } | null } | { __typename: 'TeamCompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; teamRequirements: FullTeamRequirementsFragment | null; participantCount: number | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; teams: { __typename: 'CompetitionChallengeTeamConnection'; edges: Array<{ __typename: 'CompetitionChallengeTeamEdge'; node: PartialCompetitionChallengeTeamFragment }> } | null };
export const BaseChallengeNodeFragmentDoc = document<BaseChallengeNodeFragment, unknown>(`
fragment BaseChallengeNode on Challenge {
  ...PartialCompletionChallenge
  ...PartialCompetitionChallenge
  ...PartialTeamCompletionChallenge
  ...PartialTeamCompetitionChallenge
}`, () => [PartialCompletionChallengeFragmentDoc, PartialCompetitionChallengeFragmentDoc, PartialTeamCompletionChallengeFragmentDoc, PartialTeamCompetitionChallengeFragmentDoc]);
export type FullCompetitionChallengeFragment = { __typename: 'CompletionChallenge' | 'TeamCompletionChallenge' | 'TeamCompetitionChallenge' } | { __typename: 'CompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; myStatus: FullCompetitionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null };
export const FullCompetitionChallengeFragmentDoc = document<FullCompetitionChallengeFragment, unknown>(`
fragment FullCompetitionChallenge on Challenge {
  ... on CompetitionChallenge {
    ...BaseCompetitionChallenge
  }
}`, () => [BaseCompetitionChallengeFragmentDoc]);
export type GetChallengeQuery = { getChallenge: { __typename: 'CompletionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompletionActivityConfigFragment | null; raffleWinners: number | null; completionRewardConfig: FullRewardConfigFragment | null; myStatus: FullCompletionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; participantCount: number | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participants: { __typename: 'CompletionChallengeParticipantConnection'; edges: Array<{ __typename: 'CompletionChallengeParticipantEdge'; node: FullCompletionChallengeParticipantFragment }>; pageInfo: FullPageInfoFragment } | null } | { __typename: 'CompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; myStatus: FullCompetitionChallengeParticipantFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null; participants: { __typename: 'CompetitionChallengeParticipantConnection'; edges: Array<{ __typename: 'CompetitionChallengeParticipantEdge'; node: FullCompetitionChallengeParticipantFragment }>; pageInfo: FullPageInfoFragment } | null } | { __typename: 'TeamCompletionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompletionActivityConfigFragment | null; completionRewardConfig: FullRewardConfigFragment | null; raffleWinners: number | null; teamRequirements: FullTeamRequirementsFragment | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; participantCount: number | null; teams: { __typename: 'CompletionChallengeTeamConnection'; edges: Array<{ __typename: 'CompletionChallengeTeamEdge'; node: PartialCompletionChallengeTeamFragment }>; pageInfo: FullPageInfoFragment } | null } | { __typename: 'TeamCompetitionChallenge'; id: string; sourceCircleId: string | null; circleId: string | null; name: string | null; mode: Types.ChallengeMode | null; startDate: string | null; endDate: string | null; description: string | null; activityConfig: FullCompetitionActivityConfigFragment | null; competitionRewardConfig: Array<FullRewardConfigFragment> | null; teamRequirements: FullTeamRequirementsFragment | null; participantCount: number | null; sourceCircle: { __typename: 'Circle'; id: string; name: string | null; owningAccount: { __typename: 'Account'; id: string; name: string | null; logo: string | null } | null; isMember: boolean | null; circleStats: { __typename: 'CircleStats'; memberCount: number | null } | null } | null; circle: { __typename: 'Circle'; id: string; name: string | null; owner: { __typename: 'User'; userId: string } | null; purpose: Types.CirclePurpose | null; isMember: boolean | null } | null; teams: { __typename: 'CompetitionChallengeTeamConnection'; edges: Array<{ __typename: 'CompetitionChallengeTeamEdge'; node: PartialCompetitionChallengeTeamFragment }>; pageInfo: FullPageInfoFragment } | null } | null };
export type GetChallengeQueryVariables = { id: string; pageOptions?: Types.PageOptions | null };
export const GetChallengeDocument = document<GetChallengeQuery, GetChallengeQueryVariables>(`
query GetChallenge($id: ID!, $pageOptions: PageOptions) {
  getChallenge(id: $id) {
    ... on CompletionChallenge {
      ...BaseCompletionChallenge
      participants(pageOptions: $pageOptions) {
        edges {
          node {
            ...FullCompletionChallengeParticipant
          }
        }
        pageInfo {
          ...FullPageInfo
        }
      }
    }
    ... on CompetitionChallenge {
      ...BaseCompetitionChallenge
      participants(pageOptions: $pageOptions) {
        edges {
          node {
            ...FullCompetitionChallengeParticipant
          }
        }
        pageInfo {
          ...FullPageInfo
        }
      }
    }
    ... on TeamCompletionChallenge {
      ...BaseTeamCompletionChallenge
      teams(pageOptions: $pageOptions) {
        edges {
          node {
            ...PartialCompletionChallengeTeam
          }
        }
        pageInfo {
          ...FullPageInfo
        }
      }
    }
    ... on TeamCompetitionChallenge {
      ...BaseTeamCompetitionChallenge
      teams(pageOptions: $pageOptions) {
        edges {
          node {
            ...PartialCompetitionChallengeTeam
          }
        }
        pageInfo {
          ...FullPageInfo
        }
      }
    }
  }
}`, () => [BaseCompletionChallengeFragmentDoc, FullCompletionChallengeParticipantFragmentDoc, FullPageInfoFragmentDoc, BaseCompetitionChallengeFragmentDoc, FullCompetitionChallengeParticipantFragmentDoc, BaseTeamCompletionChallengeFragmentDoc, PartialCompletionChallengeTeamFragmentDoc, BaseTeamCompetitionChallengeFragmentDoc, PartialCompetitionChallengeTeamFragmentDoc]);
export const useGetChallengeQuery = queryHook(GetChallengeDocument);
export const useGetChallengeLazyQuery = lazyQueryHook(GetChallengeDocument);
export type GetChallengesQuery = { getChallenges: { __typename: 'ChallengeConnection'; edges: Array<{ __typename: 'ChallengeEdge'; node: BaseChallengeNodeFragment }>; pageInfo: FullPageInfoFragment } | null };
export type GetChallengesQueryVariables = { pageOptions?: Types.PageOptions | null };
export const GetChallengesDocument = document<GetChallengesQuery, GetChallengesQueryVariables>(`
query GetChallenges($pageOptions: PageOptions) {
  getChallenges(pageOptions: $pageOptions) {
    edges {
      node {
        ...BaseChallengeNode
      }
    }
    pageInfo {
      ...FullPageInfo
    }
  }
}`, () => [BaseChallengeNodeFragmentDoc, FullPageInfoFragmentDoc]);
export const useGetChallengesQuery = queryHook(GetChallengesDocument);
export const useGetChallengesLazyQuery = lazyQueryHook(GetChallengesDocument);
export type GetChallengesBySourceCircleQuery = { getChallenges: { __typename: 'ChallengeConnection'; edges: Array<{ __typename: 'ChallengeEdge'; node: BaseChallengeNodeFragment }>; pageInfo: FullPageInfoFragment } | null };
export type GetChallengesBySourceCircleQueryVariables = { sourceCircleId: string; pageOptions?: Types.PageOptions | null };
export const GetChallengesBySourceCircleDocument = document<GetChallengesBySourceCircleQuery, GetChallengesBySourceCircleQueryVariables>(`
query GetChallengesBySourceCircle($sourceCircleId: ID!, $pageOptions: PageOptions) {
  getChallenges: getChallengesBySourceCircle(
    sourceCircleId: $sourceCircleId
    pageOptions: $pageOptions
  ) {
    edges {
      node {
        ...BaseChallengeNode
      }
    }
    pageInfo {
      ...FullPageInfo
    }
  }
}`, () => [BaseChallengeNodeFragmentDoc, FullPageInfoFragmentDoc]);
export const useGetChallengesBySourceCircleQuery = queryHook(GetChallengesBySourceCircleDocument);
export const useGetChallengesBySourceCircleLazyQuery = lazyQueryHook(GetChallengesBySourceCircleDocument);
export type GetChallengeInvitationsQuery = { userInvitations: { __typename: 'UserInvitationsConnection'; edges: Array<{ __typename: 'UserInvitationsEdge'; node: { __typename: 'UserInvitation'; id: string; purpose: string | null; groupId: string | null; challenge: BaseChallengeNodeFragment | null } }> } | null };
export type GetChallengeInvitationsQueryVariables = Record<string, never>;
export const GetChallengeInvitationsDocument = document<GetChallengeInvitationsQuery, GetChallengeInvitationsQueryVariables>(`
query GetChallengeInvitations {
  userInvitations(filterBy: {purpose: "CHALLENGE"}, first: 100) {
    edges {
      node {
        id
        purpose
        groupId
        challenge {
          ...BaseChallengeNode
        }
      }
    }
  }
}`, () => [BaseChallengeNodeFragmentDoc]);
export const useGetChallengeInvitationsQuery = queryHook(GetChallengeInvitationsDocument);
export const useGetChallengeInvitationsLazyQuery = lazyQueryHook(GetChallengeInvitationsDocument);
