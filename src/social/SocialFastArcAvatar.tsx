/*
 * Draws an avatar together with a ring made of two circles: a full track, and an arc over it whose
 * length follows the fast. The ring is positioned absolutely, so it takes no room in the layout.
 * Progress is worked out while rendering and no timer runs here, so the arc moves on only with the
 * next render.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { AppColors } from '@/common/theme';
import type { SocialAvatarProps } from '@/social';
import { AppSocialAvatar } from './AppSocialAvatar';

type Fast = NonNullable<SocialAvatarProps['user']>['fast'];

/** An avatar with an arc around it that shows the user's running fast. */
export function SocialFastArcAvatar(props: SocialAvatarProps) {
  const { user, size } = props;
  const isLarge = size > 40;
  return (
    <View>
      {user && (
        <View testID={`fast-arc-${user.userId}`} style={isLarge ? styles.largeArc : styles.smallArc}>
          <FastArc fast={user.fast} size={size + (isLarge ? 8 : 5)} />
        </View>
      )}
      <AppSocialAvatar {...props} />
    </View>
  );
}

const stroke = 2;

function FastArc({ fast, size }: { fast: Fast; size: number }) {
  // The stroke is centred on the radius, so half of it lies outside. An avatar of 48 gets a ring
  // of 56 and a radius of 27, which puts the outer edge at exactly 28.
  const radius = (size - stroke) / 2;
  const length = 2 * Math.PI * radius;
  const circle = { cx: size / 2, cy: size / 2, r: radius, fill: 'none', strokeWidth: stroke };
  // One dash covers the progress, and the gap is a full circumference so that no second dash
  // appears. With a radius of 27 and half the goal reached, the dash is about 84.8 of 169.6. The
  // rotation moves its start from three o'clock to the top.
  return (
    <Svg width={size} height={size} aria-hidden>
      <Circle {...circle} stroke={AppColors.highlight} />
      <Circle
        {...circle}
        stroke={AppColors.ovraBlue}
        strokeDasharray={[length * fastProgress(fast, new Date()), length]}
        transform={`rotate(-90 ${size / 2} ${size / 2})`}
      />
    </Svg>
  );
}

/** The fraction of its goal that the fast has reached, or 0 once it has ended. */
function fastProgress(fast: Fast, now: Date) {
  if (!fast?.start || !fast.goalDuration || fast.end) return 0;
  const seconds = (now.getTime() - new Date(fast.start).getTime()) / 1000;
  // The goal is in seconds: 28800 passed of 57600 gives 0.5. A start in the future is held at 0
  // and a fast beyond its goal at 1.
  return Math.min(Math.max(seconds / fast.goalDuration, 0), 1);
}

const styles = StyleSheet.create({
  largeArc: { position: 'absolute', top: 4, start: 8 },
  smallArc: { position: 'absolute', top: 5.5, start: 9.5 },
});
