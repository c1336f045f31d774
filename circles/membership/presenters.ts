import { getAuthUserId } from '@/core/store';

type AdminEdge = { role?: string | null; node?: { userId?: string } | null };

/** Every field is optional, because screens show a circle that a list has cached only in part. */
type Circle<Edge> = {
  isMember?: boolean | null;
  owner?: { userId?: string } | null;
  managingGroups?: { edges?: readonly Edge[] | null } | null;
};

type Subject<Edge = AdminEdge> = {
  /** The signed-in user by default. */
  userId?: string;
  circle?: Circle<Edge> | null;
};

export function CircleMembershipPresenter<Edge extends AdminEdge>({ userId = getAuthUserId(), circle }: Subject<Edge>) {
  const ownerId = circle?.owner?.userId;
  const admins = circle?.managingGroups?.edges?.filter((edge) => edge.role === 'admin') ?? [];
  return {
    /**
     * Whether the signed-in user is a member, even if `userId` is somebody else's: the server doesn't tell it for
     * others.
     */
    isMember: Boolean(circle?.isMember),
    isOwner: userId !== undefined && ownerId === userId,
    isAdmin: userId !== undefined && admins.some((edge) => edge.node?.userId === userId),
    getAdminsExcludingOwner: () => admins.filter((edge) => edge.node?.userId !== ownerId),
  };
}

export function CirclePermissionsPresenter(subject: Subject) {
  const { isAdmin, isMember } = CircleMembershipPresenter(subject);
  return {
    canPostAnnouncements: isAdmin,
    canEdit: isAdmin,
    canLeave: isMember && !isAdmin,
    canInviteToPublic: isMember,
    canInviteToPrivate: isAdmin,
  };
}

type Settings<Key extends string> = {
  settings?: { [key in NoInfer<Key>]?: boolean | null } | null;
  settingKeys: readonly Key[];
};

/** A setting that is off still allows the action to admins. Nobody may do anything until the circle has loaded. */
export function CircleUserSettingsPresenter<Key extends string>({
  settings,
  settingKeys,
  ...subject
}: Subject & Settings<Key>) {
  const can: { [key in Key]?: boolean } = {};
  const { isAdmin } = CircleMembershipPresenter(subject);
  if (subject.circle) for (const key of settingKeys) can[key] = settings?.[key] || isAdmin;
  return { can };
}

/** The `userType` of analytics events. */
export function circleUserType(subject: Subject) {
  const { isOwner, isAdmin, isMember } = CircleMembershipPresenter(subject);
  if (isOwner) return 'owner';
  if (isAdmin) return 'admin';
  return isMember ? 'member' : 'non-member';
}
