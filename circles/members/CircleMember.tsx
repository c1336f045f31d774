/*
 * Draws a member's avatar inside a ring for their fast, either alone or as a round cell that opens
 * the profile. The size of a cell follows the height of the window, and `memberCellSize` is
 * exported so that neighbours of the cells can match it.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { isCompactScreen } from '@/common/helpers';
import { useProfileRoute } from '@/common/navigation';
import { AvatarFastRing, UserAvatar } from '@/common/people';
import { App, currentApp } from '@/core/config';
import { getAuthUserId } from '@/core/store';
import type { LeaderboardMember } from '../leaderboards/leaderboardQuery';
import { visibleFast } from './memberRules';

/**
 * Only the fields needed here, so that data with less than a full leaderboard member fits too.
 */
type Fast = Pick<NonNullable<LeaderboardMember['fast']>, 'id' | 'start' | 'end' | 'goalDuration' | 'isStale'>;
type AvatarProps = Parameters<typeof UserAvatar>[0];

/** An avatar of `size` inside a ring that shows `fast`. */
export const AvatarWithFast = ({
  fast,
  ringSize,
  ringTestID,
  ...avatar
}: AvatarProps & { fast?: Fast; ringSize: number; ringTestID?: string }) => (
  <View style={[styles.center, { width: ringSize, height: ringSize }]}>
    <View style={StyleSheet.absoluteFill}>
      <AvatarFastRing
        fast={fast}
        size={ringSize}
        testID={ringTestID ?? (fast ? `fast-arc-${fast.id}` : `fast-arc-empty-${avatar.user.userId}`)}
      />
    </View>
    <UserAvatar {...avatar} />
  </View>
);

/**
 * Rounded up to whole units: a height of 812 gives 56.84 and so 57, and a compact screen of 568
 * gives 51.12 and so 52.
 */
export const memberCellSize = () => Math.ceil(Dimensions.get('window').height * (isCompactScreen() ? 0.09 : 0.07));

export type CellMember = AvatarProps['user'] & { fast: Fast | null };

/** A round cell that opens the member's profile. */
export function CircleMember({ item, hidePoints }: { item: CellMember; hidePoints?: boolean }) {
  const name = item.profile?.displayName ?? undefined;
  const openProfile = useProfileRoute(item.userId, undefined, undefined, name);
  // Must stay below `useProfileRoute`, since hooks have to run in the same order on every render.
  // It tests the member's own `fast`, not the result of `visibleFast` that the ring gets.
  if (currentApp() === App.Tarvel && !item.fast) return null;
  // The avatar is 8 smaller than the ring, which leaves 4 on each side: 57 for the ring, 49 for
  // the avatar.
  const size = memberCellSize();
  return (
    <Touchable
      accessibilityRole="imagebutton"
      accessibilityLabel={name}
      testID={`user-profile-${item.userId}`}
      onPress={openProfile}
    >
      <AvatarWithFast
        user={item}
        fast={visibleFast(item, getAuthUserId())}
        ringSize={size}
        size={size - 8}
        hidePoints={hidePoints}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ center: { alignItems: 'center', justifyContent: 'center' } });
