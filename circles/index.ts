export { CircleEmptyState } from './CircleEmptyState';
export { CircleTabList, type CircleTabProps } from './CircleTabList';
export { ChallengeParticipants } from './challenges/ChallengeParticipants';
export { ChallengesScreen } from './challenges/ChallengesScreen';
export {
  type Challenge,
  countCompletions,
  rewardsOf,
} from './challenges/challengeListItem';
export { buildRewardString, useRewardText } from './challenges/rewards';
export { useChallenges } from './challenges/useChallenges';
export {
  CircleDetailsCurrTabProvider,
  CircleDetailsMyTabProvider,
  CircleDetailTabs,
  circleHeaderHeight,
  TAB_BAR_HEIGHT,
  useIsMyTabActive,
} from './circleDetailTabs';
export { getOnCircleCreated } from './getOnCircleCreated';
export { CircleDetailsHeader } from './header/CircleDetailsHeader';
export { organizationInviteAccepted$ } from './invitations/organizationInviteAccepted';
export {
  averagePoints,
  type PointsVariables,
  pointsInLeaderboards,
  pointsOfWeek,
  totalPoints,
} from './leaderboards/cachedPoints';
export { sortOvraPointsCircles } from './leaderboards/sortOvraPointsCircles';
export { useUserResidence } from './leaderboards/userQueries';
export {
  allPillars,
  buildPillarValue,
  buildWeeklyCachedResponse,
  buildWeeklyOvraPointsValue,
  buildWeeklyPillarValue,
  emptyPoints,
  incrementWeeklyOvraPoints,
  updateValueInWeeklyNode,
} from './leaderboards/weeklyPoints';
export { CircularCircleImage, CircularImageLocation } from './lists/row/CircularCircleImage';
export { CircleDetailsMembers } from './members/CircleDetailsMembers';
export { addUserToCircleCache } from './membership/addUserToCircleCache';
export {
  CircleMembershipPresenter,
  CirclePermissionsPresenter,
  CircleUserSettingsPresenter,
  circleUserType,
} from './membership/presenters';
export { useLeaveCircle } from './membership/removeUserFromCircle';
export { useDisabledCircleSettingAlert } from './membership/useDisabledCircleSettingAlert';
export {
  type JoinableCircle,
  type UpdateCacheOnJoinCircle,
  useJoinPublicCircle,
} from './membership/useJoinPublicCircle';
export { circleBackgroundImages } from './model/circleBackgroundImages';
export { circleIsFullyLoaded, hasNonNullFields, isChallengePurpose } from './model/circleFields';
export * from './routes';
export * from './socialRouter';
export { shouldIncludeOvraPoints, socialVariables } from './socialVariables';
export { useCircleCurrentUser } from './useCircleCurrentUser';
export { usePushCircle } from './usePushCircle';
