/*
 * Loads the emoji keyboard lazily and shows a spinner of the same width until it is ready.
 */
import { StyleSheet } from 'react-native';
import { Spinner } from '@/common/loading/Spinner';
import { lazyPart } from '@/common/navigation/lazy';
import { colors } from '@/common/theme/socialTokens';
import type { EmojiInputProps } from './EmojiKeyboard';
import { loadLocalKeywords } from './localKeywords';

/**
 * Fetches the code and the local keywords in parallel and waits for both, so the keyboard doesn't
 * appear before its keywords. If either fails, the whole load fails.
 */
async function loadKeyboard() {
  const [{ EmojiKeyboard }] = await Promise.all([import('./EmojiKeyboard'), loadLocalKeywords()]);
  return { default: EmojiKeyboard };
}

/** The emoji keyboard. It includes all emoji data, so it is loaded lazily. */
export const EmojiInput = lazyPart<EmojiInputProps>(loadKeyboard, ({ width }) => (
  <Spinner size="small" color={colors.primary} style={[styles.loading, { width }]} />
));

const styles = StyleSheet.create({ loading: { flex: 1 } });
