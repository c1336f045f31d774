/*
 * Fills the shared post header with the author's name, country flag and role in the circle. The
 * role is worked out from the author's id and the circle, and announcements get their own label
 * colour.
 */
import { StyleSheet } from 'react-native';
import { CircleMembershipPresenter } from '@/circles';
import { PostHeader } from '@/common/social-ui';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { authorOf, type InCircle, isAnnouncement, type Post } from '../../queries/postTypes';
import { countryFlagOf } from './userTexts';

/**
 * Ownership is tested first, so an owner who is also an admin is labelled as owner. Ordinary
 * members get undefined.
 */
function roleLabel(userId: string, circle: InCircle['circle']) {
  const { isOwner, isAdmin } = CircleMembershipPresenter({ userId, circle });
  if (isOwner) return t('circle-owner-label', { defaultValue: 'Circle Owner' });
  return isAdmin ? t('circle-admin-label', { defaultValue: 'Circle Administrator' }) : undefined;
}

export function PostAuthorHeader({ post, circle }: { post: Post; circle: InCircle['circle'] }) {
  const author = authorOf(post);
  return (
    <PostHeader
      post={post}
      accessibilityLabel={author?.profile?.displayName ?? undefined}
      userFlag={countryFlagOf(author)}
      userLabel={author && roleLabel(author.userId, circle)}
      userLabelStyle={isAnnouncement(post) && styles.announcer}
    />
  );
}

const styles = StyleSheet.create({ announcer: { color: AppColors.announcement.gradientOrangeMedium } });
