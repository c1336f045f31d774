import { StyleSheet } from 'react-native';
import { P1, Padding } from '@/common/theme';
import { t } from '@/core/i18n';

export const NoContent = () => (
  <P1 style={styles.text}>{t('c76cdb786c1e6b532868f80e059a1683', { defaultValue: 'There is nothing here yet' })}</P1>
);

const styles = StyleSheet.create({ text: { padding: Padding.large, textAlign: 'center' } });
