import type { CircleDetailsHeader_CircleFragment } from './circleDetailsHeader.generated';

/** For the kit and tests. */
export const sampleCircle: Partial<CircleDetailsHeader_CircleFragment> = {
  __typename: 'Circle',
  id: 'circle-habits',
  name: 'Everyday Habits',
  type: 'public',
  isMember: true,
  owner: { __typename: 'User', userId: 'jonas', profile: null },
  circleStats: { __typename: 'CircleStats', memberCount: 1204 },
  restrictions: null,
};
