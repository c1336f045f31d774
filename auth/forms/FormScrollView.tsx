/*
 * Puts a form's fields in a keyboard-avoiding scroll view, as a padded, centred column at most 480
 * points wide on a white page. The caller's style comes after the page style and can override it,
 * but it doesn't reach the column.
 */
import type { ReactNode, Ref } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { KeyboardAvoidingScroll } from '@/common/inputs';
import { AppColors, Margin } from '@/common/theme';

type Props = { style?: StyleProp<ViewStyle>; scrollRef?: Ref<ScrollView>; children: ReactNode };

/** The scroll container of every signed-out form. */
export function FormScrollView({ style, scrollRef, children }: Props) {
  return (
    <KeyboardAvoidingScroll style={[styles.page, style]} scrollRef={scrollRef} contentContainerStyle={styles.content}>
      {children}
    </KeyboardAvoidingScroll>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: AppColors.white },
  content: { padding: Margin.large, gap: Margin.standard, width: '100%', maxWidth: 480, alignSelf: 'center' },
});
