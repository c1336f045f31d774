/*
 * Shows a centred text that can scroll, above a footer that stays outside the scroll view, so the
 * button remains in reach however long the text is. The caller decides through onClose where the
 * button leads, and can pass support to put a further control into the footer.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StickyFooter } from '@/common/buttons';
import { AppColors, P1, Padding } from '@/common/theme';
import { t } from '@/core/i18n';

type Props = { text: string; onClose: () => void; support?: ReactNode };

/** A full-screen message with an "OK" button. */
export const CircleAdminsNotice = ({ text, onClose, support }: Props) => (
  <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
    <ScrollView contentContainerStyle={styles.content}>
      <P1 style={styles.text}>{text}</P1>
    </ScrollView>
    <StickyFooter title={t('OK')} onPress={onClose} support={support} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  content: { padding: Padding.large },
  text: { textAlign: 'center' },
});
