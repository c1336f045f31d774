/*
 * Shows the text for a challenge without participants, both in an expanded challenge item and in
 * the empty leaderboard.
 */
import { StyleSheet } from 'react-native';
import { AppColors, P1, Padding } from '@/common/theme';
import { t } from '@/core/i18n';

export const NoParticipants = () => (
  <P1 style={styles.text}>
    {t('No one is currently participating in this challenge.', {
      defaultValue: 'No one is currently participating in this challenge.',
    })}
  </P1>
);

const styles = StyleSheet.create({
  text: { padding: Padding.medium, color: AppColors.subtitleGray, textAlign: 'center' },
});
