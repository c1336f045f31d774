import { lazy, Suspense } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '@/common/theme/socialTokens';
import { t } from '../texts';
import type { EmojiInputProps } from './EmojiKeyboard';

const EmojiKeyboard = lazy(() => import('./EmojiKeyboard').then((module) => ({ default: module.EmojiKeyboard })));

/** The emoji keyboard. It comes with all emoji, so it loads when it is first shown. */
export const EmojiInput = (props: EmojiInputProps) => (
  <Suspense
    fallback={
      <ActivityIndicator
        color={colors.primary}
        accessibilityLabel={t('16bfbf9c462762cf1cba4134ec53c504', { defaultValue: 'Loading' })}
        style={[styles.loading, { width: props.width }]}
      />
    }
  >
    <EmojiKeyboard {...props} />
  </Suspense>
);

const styles = StyleSheet.create({ loading: { flex: 1 } });
