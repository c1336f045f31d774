/*
 * Samples of the avatar by title, covering its branches: initials, a picture, the points badge, a
 * picture that can't be decoded, and the loading state.
 */
import { View } from 'react-native';
import { CommonImages } from '@/common/images';
import { getAuthUserId } from '@/core/store';
import { PointsBadge, UserAvatar } from './UserAvatar';

const row = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;
const maya = { userId: 'maya', profile: { displayName: 'Maya Lind' } };
/**
 * Initials scale with the diameter: 24 gives a font size of 9.6, 40 gives 16 and 80 gives 32.
 */
const sizes = [24, 40, 80];
/**
 * `Object()` allows reading `uri` from any kind of image source. For a numeric asset it is
 * undefined, and the samples then show initials.
 */
const { uri } = Object(CommonImages.promotion.promoBackground);

export default {
  initials: (
    <View style={row}>
      {sizes.map((size) => (
        <UserAvatar key={size} user={maya} size={size} />
      ))}
    </View>
  ),
  'with a picture': (
    <View style={row}>
      {sizes.map((size) => (
        <UserAvatar key={size} user={maya} size={size} imageUri={uri} />
      ))}
    </View>
  ),
  // `UserAvatar` renders the badge itself only in the longevity app.
  'with points, which load once somebody is signed in': (
    <View style={{ width: 80, marginBottom: 8 }}>
      <UserAvatar user={maya} />
      <PointsBadge userId={getAuthUserId()} size={20} bottom={-7} />
    </View>
  ),
  'a picture that is broken': <UserAvatar user={maya} imageUri="data:image/png;base64,AAAA" />,
  loading: <UserAvatar.Loading />,
};
