import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StickyFooter } from '@/common/buttons';
import { KeyboardAvoidingScroll } from '@/common/inputs';
import { AppColors, P1, Padding } from '@/common/theme';
import { t } from '@/core/i18n';

type Props = {
  children: ReactNode;
  /** The button's title. */
  title?: string;
  disabled?: boolean;
  onSavePress: () => void;
};

/** The frame of a screen that edits one value: it scrolls, with the save button below. */
export const InputModalFormGroup = ({
  children,
  title = t('save-action-button', { defaultValue: 'Save' }),
  disabled,
  onSavePress,
}: Props) => (
  <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
    <KeyboardAvoidingScroll>{children}</KeyboardAvoidingScroll>
    <StickyFooter title={title} disabled={disabled} onPress={onSavePress} />
  </SafeAreaView>
);

/** The explanation above a form. */
export const SupportMessage = ({ children }: { children: ReactNode }) => <P1 style={styles.message}>{children}</P1>;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  message: { padding: Padding.standard },
});
