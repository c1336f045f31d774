/*
 * Lists a circle's admins under a title, with an avatar and a label for each. The data comes ready
 * from outside, and each user is handed to a row that can also be used by itself.
 */
import { StyleSheet, View } from 'react-native';
import { H5, Margin, P1 } from '@/common/theme';
import { t } from '@/core/i18n';
import { AvatarWithFast } from '../members/CircleMember';
import { CircleAboutSection } from './CircleAboutSection';
import type { CircleMemberView } from './circleAboutPresenter';

/**
 * `hideSection` alone decides whether anything is drawn: an empty list without it still shows the
 * title.
 */
type Props = { data: { managingUsers: CircleMemberView[]; hideSection: boolean } };

export const AdminSection = ({ data: { managingUsers, hideSection } }: Props) =>
  hideSection ? null : (
    <CircleAboutSection title={t('circle-admins', { defaultValue: 'Circle Admins' })} includeDivider={false}>
      <View style={styles.admins}>
        {managingUsers.map((user) => (
          <CircleAdmin key={user.userId} user={user} />
        ))}
      </View>
    </CircleAboutSection>
  );

/** An admin's row. */
export const CircleAdmin = ({ user: { userId = '', profile, fast } }: { user: CircleMemberView }) => (
  <View style={styles.row}>
    <AvatarWithFast user={{ userId, profile }} fast={fast ?? undefined} size={44} ringSize={52} />
    <View style={styles.texts}>
      <H5>{profile?.displayName}</H5>
      <P1>{t('circle-admin-label', { defaultValue: 'Circle Administrator' })}</P1>
    </View>
  </View>
);

/**
 * `flexShrink` lets a long name wrap beside the avatar instead of running past the row's edge.
 */
const styles = StyleSheet.create({
  admins: { gap: Margin.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: Margin.medium },
  texts: { flexShrink: 1 },
});
