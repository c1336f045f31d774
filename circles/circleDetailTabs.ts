/** Keys of the tabs of a circle's screen. */
export const CircleDetailTabs = {
  Announcements: 'announcements',
  Members: 'members',
  Discussions: 'discussions',
  Challenges: 'challenges',
  ChallengeParticipants: 'challengeParticipants',
} as const;
export type CircleDetailTabs = (typeof CircleDetailTabs)[keyof typeof CircleDetailTabs];
