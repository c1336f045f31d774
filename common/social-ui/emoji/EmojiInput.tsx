import { lazy, Suspense } from 'react';
import { StyleSheet } from 'react-native';
import { Spinner } from '@/common/loading/Spinner';
import { colors } from '@/common/theme/socialTokens';
import type { EmojiInputProps } from './EmojiKeyboard';

const EmojiKeyboard = lazy(() => import('./EmojiKeyboard').then((module) => ({ default: module.EmojiKeyboard })));

/** The emoji keyboard. It comes with all emoji, so it loads when it is first shown. */
export const EmojiInput = (props: EmojiInputProps) => (
  <Suspense fallback={<Spinner size="small" color={colors.primary} style={[styles.loading, { width: props.width }]} />}>
    <EmojiKeyboard {...props} />
  </Suspense>
);

const styles = StyleSheet.create({ loading: { flex: 1 } });
