import { socialVariables } from '@/circles';
import { DeletedStatus, ParentType, Priority } from '@/graphql/schemaTypes.generated';

// The cache holds one list per filter, so a query and a write to its list must use the same one.

export const discussionsVariables = (circleId: string) => ({
  ...socialVariables(),
  filter: { parentType: ParentType.CIRCLE, parentId: circleId },
});

export const announcementsVariables = (circleId: string) => ({
  ...socialVariables(),
  includeOvraPoints: false,
  filter: {
    parentType: ParentType.CIRCLE,
    priority: Priority.ANNOUNCEMENT,
    parentId: circleId,
    deletedStatus: DeletedStatus.NOT_DELETED,
  },
});

export const feedOptions = {
  errorPolicy: 'all',
  notifyOnNetworkStatusChange: true,
  context: { noBatch: true },
} as const;
