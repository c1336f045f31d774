/*
 * Turns the raw AboutCircle query result into one object with the data of each About section,
 * computed without changing its input. Membership flags come from CircleMembershipPresenter, and
 * the owner and the admins all pass through circleMemberView, so each has the same shape. Missing
 * fields get a fallback here, or leave a section undefined.
 */
import { t } from '@/core/i18n';
import { CircleMembershipPresenter } from '../membership/presenters';
import { circleBackgroundImages } from '../model/circleBackgroundImages';
import { hasNonNullFields } from '../model/circleFields';
import { forumSettingsToValues } from '../model/forumSettingsConversion';
import { circleRestrictionsToValues } from '../model/restrictions';
import type { AboutCircleQuery, CircleMemberPresenter_UserFragment } from './aboutCircle.generated';

export type AboutCircle = NonNullable<AboutCircleQuery['circle']>;

/** A circle's owner or admin. */
export const circleMemberView = (user?: CircleMemberPresenter_UserFragment | null) => ({
  userId: user?.userId,
  profile: user?.profile,
  fast: user?.fast,
  preferredName: user?.profile?.displayName || t('a-user', { defaultValue: 'A User' }),
});
/**
 * Taken from the function's return, so the type follows any change there. With no user, userId is
 * undefined; an empty displayName gets the translated fallback just as null does.
 */
export type CircleMemberView = ReturnType<typeof circleMemberView>;

type Input = {
  rawCircleData: AboutCircle;
  /** The circle is still being created, so nobody can be invited yet. */
  isPreview: boolean;
  circleInvitationsV2: boolean;
  circleAdmins: boolean;
};

/** The data of each section of the About page, as the signed-in user sees it. */
export function circleAboutPresenter({ rawCircleData: circle, isPreview, circleInvitationsV2, circleAdmins }: Input) {
  const { isMember, isOwner, isAdmin, getAdminsExcludingOwner } = CircleMembershipPresenter({ circle });
  // A circle without a type counts as private, which puts it under the stricter invitation rule
  // below.
  const type = circle.type ?? 'private';
  const isPublic = type === 'public';
  const circleName = circle.name ?? '';
  const owner = circleMemberView(circle.owner);
  const managingUsers = getAdminsExcludingOwner().map(({ node }) => circleMemberView(node));
  // All three conditions must hold. In a public circle being a member is enough, otherwise isAdmin
  // is needed. An admin of a private circle with a subscription gets false while
  // circleInvitationsV2 is off, and true once it is on.
  const canInvite = !isPreview && (isPublic ? isMember : isAdmin) && (!circle.subscription || circleInvitationsV2);

  // A fee of 0 is kept, since ?? replaces only null and undefined. An owner's fast whose isStale
  // is null counts as not stale.
  return {
    circleImageData: circle.image ? { uri: circle.image } : circleBackgroundImages(owner.userId),
    circleName,
    type,
    description: circle.description ?? '',
    topicFocuses: circle.topicFocus ?? [],
    forumSettings: circle.forumSettings ? forumSettingsToValues(circle.forumSettings, circle) : undefined,
    subscriptionFeeCents: circle.subscription?.fee ?? undefined,
    ownerSectionData: { owner, showFast: isOwner || Boolean(owner.fast && !owner.fast.isStale) },
    adminSectionData: { managingUsers, hideSection: !circleAdmins || managingUsers.length === 0 },
    invitationSectionData: canInvite
      ? {
          circle: { id: circle.id, name: circleName, isPublic },
          owningAccountId: isPublic ? undefined : circle.owningAccount?.id,
        }
      : undefined,
    restrictionsData: hasNonNullFields(circle.restrictions)
      ? { currentUserIsCircleAdmin: isAdmin, isPreview, restrictions: circleRestrictionsToValues(circle.restrictions) }
      : undefined,
  };
}
