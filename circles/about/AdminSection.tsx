import { StyleSheet, View } from 'react-native';
import { Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import { CircleAboutSection } from './CircleAboutSection';
import { CircleAdmin } from './CircleAdmin';
import type { CircleMemberView } from './circleAboutPresenter';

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

const styles = StyleSheet.create({ admins: { gap: Margin.medium } });
