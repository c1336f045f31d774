/*
 * Shows a centred message in place of a list without items.
 */
import { StyleSheet } from 'react-native';
import { P1, Padding } from '@/common/theme';
import { t } from '@/core/i18n';

export const NoContent = () => <P1 style={styles.text}>{t('There is nothing here yet')}</P1>;

const styles = StyleSheet.create({ text: { padding: Padding.large, textAlign: 'center' } });
