/*
 * Shows the owner of a circle as an avatar with a ring for their fast, above their name and role.
 * Pressing the avatar opens the owner's profile. The presenter supplies the owner and decides
 * whether the fast may be seen.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { useProfileRoute } from '@/common/navigation';
import { AppColors, H5, Margin, P1, Padding } from '@/common/theme';
import { Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { AvatarWithFast } from '../members/CircleMember';
import type { CircleMemberView } from './circleAboutPresenter';

type Props = { ownerSectionData: { owner: CircleMemberView; showFast: boolean } };

export function OwnerSection({ ownerSectionData: { owner, showFast } }: Props) {
  // The empty default gives the profile hook a string even without an owner id; the avatar is then
  // disabled, so that route isn't opened.
  const { userId = '', profile, fast, preferredName } = owner;
  const openProfile = useProfileRoute(userId, undefined, Events.feed.viewedProfile, preferredName);
  // A hidden fast yields false and a missing one null; both become undefined for the avatar. The
  // ring's test id reflects only showFast, so an owner who isn't fasting can still have
  // 'fast-arc-about'. A ring of 94 around an avatar of 80 leaves 7 on each side. Tests find the
  // name as the element just before the role, so nothing should come between them.
  return (
    <View style={styles.owner}>
      <Touchable
        accessibilityRole="imagebutton"
        accessibilityLabel={preferredName}
        // The owner may have left the app.
        disabled={!userId}
        onPress={openProfile}
        testID="circle-about-owner-profile"
      >
        <AvatarWithFast
          user={{ userId, profile }}
          fast={(showFast && fast) || undefined}
          size={80}
          ringSize={94}
          ringTestID={showFast ? 'fast-arc-about' : 'fast-arc-empty'}
        />
      </Touchable>
      <H5 style={styles.name}>{preferredName}</H5>
      <P1 style={styles.role}>{t('Circle Owner')}</P1>
    </View>
  );
}

const styles = StyleSheet.create({
  owner: { alignItems: 'center', padding: Padding.large },
  name: { marginTop: Margin.half, textAlign: 'center' },
  role: { color: AppColors.text.disabled },
});
