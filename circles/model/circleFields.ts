import { CirclePurpose } from '@/graphql/schemaTypes.generated';

const detailFields = ['__typename', 'circleStats', 'isMember', 'name', 'restrictions'] as const;

/** Lists cache only some fields of a circle. A field that is null has been loaded. */
export const circleIsFullyLoaded = (circle: { [Field in (typeof detailFields)[number]]?: unknown }) =>
  detailFields.every((field) => circle[field] !== undefined);

export const hasNonNullFields = (record: object | null | undefined) =>
  Object.entries(record ?? {}).some(([field, value]) => field !== '__typename' && value != null);

export const isChallengePurpose = (purpose?: CirclePurpose | null) =>
  purpose === CirclePurpose.CHALLENGE || purpose === CirclePurpose.CHALLENGE_TEAM;
