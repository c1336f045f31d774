/*
 * Adapts the app's own avatar to the props that the social UI passes. Without a user it renders
 * the loading placeholder with the same size and margins; with one, `loading` merely adds a
 * highlighted background.
 */
import { StyleSheet } from 'react-native';
import { AvatarImageLocation, UserAvatar } from '@/common/people';
import type { SocialAvatarProps } from '@/common/social-ui';
import { AppColors } from '@/common/theme';

export const AppSocialAvatar = ({ user, size, loading }: SocialAvatarProps) =>
  user ? (
    <UserAvatar
      user={user}
      size={size}
      imageLocation={AvatarImageLocation.Feed}
      hidePoints
      style={styles.avatar}
      customBackgroundStyle={loading && styles.loading}
    />
  ) : (
    <UserAvatar.Loading size={size} style={styles.avatar} />
  );

const styles = StyleSheet.create({
  avatar: { alignSelf: 'center', marginVertical: 8, marginHorizontal: 12 },
  loading: { backgroundColor: AppColors.highlight },
});
