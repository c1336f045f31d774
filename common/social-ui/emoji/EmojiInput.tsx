import { StyleSheet } from 'react-native';
import { Spinner } from '@/common/loading/Spinner';
import { lazyPart } from '@/common/navigation/lazy';
import { colors } from '@/common/theme/socialTokens';
import type { EmojiInputProps } from './EmojiKeyboard';

/** The emoji keyboard. It includes all emoji data, so it is loaded lazily. */
export const EmojiInput = lazyPart<EmojiInputProps>(
  () => import('./EmojiKeyboard').then((module) => ({ default: module.EmojiKeyboard })),
  ({ width }) => <Spinner size="small" color={colors.primary} style={[styles.loading, { width }]} />,
);

const styles = StyleSheet.create({ loading: { flex: 1 } });
