import type { SocialRouter } from '@/circles';
import { isCompactScreen } from '@/common/helpers';
import { Avatar, type SocialAvatarProps } from '@/common/social-ui';
import { t } from '@/core/i18n';

/** What the rows of winners and participants have in common. `user` is null if the account was deleted. */
export const personRow = (user: SocialAvatarProps['user'] | null, { routeToUser }: SocialRouter) => ({
  avatar: <Avatar user={user ?? undefined} size={48} />,
  displayName: user ? (user.profile?.displayName ?? '') : t('Deleted User'),
  isCompact: isCompactScreen(),
  onPress: user && routeToUser ? () => routeToUser({ user }) : undefined,
});
