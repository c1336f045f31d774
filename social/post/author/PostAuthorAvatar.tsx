/*
 * Shows a post author's avatar as a button that leads to their profile. Deleted posts and blocked
 * authors get a generic icon of the same size. A deleted post's button is disabled, whereas a
 * blocked author's keeps its label and its link.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, View } from 'react-native';
import { useSocialRouter } from '@/circles';
import { Avatar, colors, spacing } from '@/common/social-ui';
import { useIntl } from '@/common/social-ui/intl';
import { Touchable } from '@/platform/views/touchable';
import type { Post } from '../../queries/postTypes';
import { profileLinkLabel } from './userTexts';

export function PostAuthorAvatar({ post, size }: { post: Post; size: number }) {
  const { formatMessage } = useIntl();
  const { routeToUser } = useSocialRouter();
  // This test comes first because it narrows the type: the author is read only from posts that
  // aren't deleted.
  if (post.__typename === 'DeletedPost')
    return (
      <Touchable
        disabled
        accessibilityRole="button"
        accessibilityLabel={formatMessage({ id: '9Qbd0d', defaultMessage: 'Generic Avatar' })}
      >
        <GenericAvatar size={size} />
      </Touchable>
    );
  const user = post.author;
  if (!user) return null;
  // If the router offers no routeToUser, onPress stays undefined and a press does nothing.
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={profileLinkLabel(user)}
      onPress={routeToUser && (() => routeToUser({ user }))}
    >
      {user.isBlocked ? <GenericAvatar size={size} /> : <Avatar user={user} size={size} />}
    </Touchable>
  );
}

/**
 * Everything scales with size: 40 gives a circle with a radius of 20 and an icon of 24.
 */
const GenericAvatar = ({ size }: { size: number }) => (
  <View testID="generic-avatar-image" style={[styles.generic, { width: size, height: size, borderRadius: size / 2 }]}>
    <UserRound size={0.6 * size} color={colors.text3} />
  </View>
);

const styles = StyleSheet.create({
  generic: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: spacing._3,
    marginVertical: spacing._2,
    backgroundColor: colors.highlight,
  },
});
