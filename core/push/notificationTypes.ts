/**
 * Names the kinds of remote, local and social notifications, with `as const` keeping each value as
 * a literal type.
 */
export const RemoteNotificationType = {
  OpenApplet: 'openApplet',
  SurveyAssigned: 'surveyAssigned',
  SubscribedToCircle: 'subscribedToCircle',
  OpenPillar: 'openPillar',
  Engagement: 'engagementNotification',
} as const;

/**
 * These are strings of digits, so a strict comparison with the number 100 fails.
 */
export const LocalNotificationType = { FastStart: '100', FastCompleted: '101' } as const;

export const SocialNotificationType = {
  PostReply: 'postReply',
  InappropriatePost: 'inappropriatePost',
  CircleMemberAdminPost: 'circleMemberAdminPost',
  PrivatePost: 'privatePost',
  Reaction: 'reaction',
  Follower: 'follower',
  ChallengeRaffleWinners: 'challengeRaffleWinners',
  ChallengeStarted: 'challengeStarted',
  ChallengeWinners: 'challengeWinners',
} as const;
