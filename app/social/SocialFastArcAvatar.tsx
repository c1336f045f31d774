/*
 * Draws a ring for the user's fast behind the social avatar, or just the avatar's placeholder when
 * there is no user.
 */
import { StyleSheet, View } from 'react-native';
import { AvatarFastRing } from '@/common/people';
import type { SocialAvatarProps } from '@/common/social-ui';
import { AppSocialAvatar } from './AppSocialAvatar';

/** An avatar with an arc around it that shows the user's running fast. */
export function SocialFastArcAvatar(props: SocialAvatarProps) {
  const { user, size } = props;
  const isLarge = size > 40;
  return (
    <View>
      {user && (
        <View testID={`fast-arc-${user.userId}`} style={isLarge ? styles.largeArc : styles.smallArc}>
          <AvatarFastRing fast={user.fast} size={size + (isLarge ? 8 : 5)} />
        </View>
      )}
      <AppSocialAvatar {...props} />
    </View>
  );
}

/**
 * The offsets centre the ring: each is the margin in `AppSocialAvatar` less half of what the ring
 * adds to the size. Size 48 gives a ring of 56, so 8 - 4 = 4 and 12 - 4 = 8; size 32 gives 37, so
 * 8 - 2.5 = 5.5 and 12 - 2.5 = 9.5. A change to those margins has to be repeated here.
 */
const styles = StyleSheet.create({
  largeArc: { position: 'absolute', top: 4, start: 8 },
  smallArc: { position: 'absolute', top: 5.5, start: 9.5 },
});
