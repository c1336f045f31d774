/*
 * Lays out a field's editor: an optional question with a help button, the inputs in a scrolling
 * area, and an action button that stays below it. The frame holds no state; its parent decides
 * through canSave and isSaving when the button works, and stores the value in onSave. The help
 * button opens a dialog, which can lead on to a web page.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SmallIconButton, ZQButton, ZQButtonSize, ZQButtonType } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { NavBarKeyboardAvoidingView } from '@/common/inputs';
import { AppColors, H4, Margin, OvraTheme, Padding, withThemeProvider } from '@/common/theme';
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { addUTMParams, openURL } from '@/core/links';
import { type DialogButton, showAlert } from '@/platform/views/dialogs';
import type { FieldData } from './fieldTypes';

type Props = {
  field: Pick<FieldData, 'id' | 'title' | 'question' | 'helpTip' | 'learnMoreUrl'>;
  children?: ReactNode;
  onSave?: () => void;
  /**
   * False unless given, so a parent that passes only onSave gets a disabled button.
   */
  canSave?: boolean;
  /**
   * Disables the save button and shows it as loading, whatever canSave says.
   */
  isSaving?: boolean;
  actionTitle?: string;
  /** Replaces the save button. */
  customActionButton?: ReactNode;
};

/** The frame of a field's editor: the question above its inputs, and the save button below. */
export const InputModal = withThemeProvider(OvraTheme)(function InputModal({
  field,
  children,
  onSave,
  canSave = false,
  isSaving = false,
  actionTitle = t('save-action-button', { defaultValue: 'Save' }),
  customActionButton,
}: Props) {
  // The action button is outside the ScrollView, so long content scrolls without moving it. Taps
  // that a child handles work while the keyboard is open, instead of only closing it. Null or
  // undefined as customActionButton brings back the save button, but false counts as given and
  // leaves no button.
  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={styles.screen}>
      <NavBarKeyboardAvoidingView style={styles.screen}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {field.question ? <QuestionHeader {...field} question={field.question} /> : null}
          <View style={styles.body}>{children}</View>
        </ScrollView>
        {customActionButton ?? (
          <ZQButton
            type={ZQButtonType.contained}
            size={ZQButtonSize.lg}
            title={actionTitle}
            accessibilityLabel={t('Save {{field}}', { field: field.title })}
            disabled={!canSave || isSaving}
            isLoading={isSaving}
            onPress={onSave}
            style={styles.save}
            testID="inputModal_saveButton"
          />
        )}
      </NavBarKeyboardAvoidingView>
    </SafeAreaView>
  );
});

/**
 * Rendered only when there is a question, so a help tip without a question is not offered. The
 * question is taken out of the props, and the rest goes to showHelpTip as the field.
 */
const QuestionHeader = ({ question, ...field }: Props['field']) => (
  <>
    <View testID="question-header" style={styles.header}>
      <H4 accessibilityRole="header" style={styles.question}>
        {question}
      </H4>
      {field.helpTip ? (
        <SmallIconButton
          accessibilityLabel={t('Help tip')}
          icon={CommonImages.other.info}
          size={40}
          color={AppColors.text.light}
          onPress={() => showHelpTip(field)}
          testID="helptip-button"
        />
      ) : null}
    </View>
    <View style={styles.divider} />
  </>
);

function showHelpTip({ id, title, helpTip, learnMoreUrl }: Props['field']) {
  const buttons: DialogButton[] = [{ text: t('dismiss-action-button', { defaultValue: 'Dismiss' }), style: 'cancel' }];
  // Added at the front, so the buttons are Learn More and then Dismiss. Without a URL only Dismiss
  // remains.
  if (learnMoreUrl)
    buttons.unshift({
      text: t('learn-more-button', { defaultValue: 'Learn More' }),
      // The tracking isn't awaited, so the page opens without waiting for it. The title serves
      // both as an event property and as an argument for the link's UTM parameters.
      onPress() {
        void Analytics.track(Events.dataEntryInput.watchedHelpVideo, {
          title,
          'Field Id': id,
          'Content Type': 'video',
        });
        openURL(addUTMParams(learnMoreUrl, title));
      },
    });
  showAlert(title, helpTip, buttons);
}

/**
 * The content grows to at least the height of the scrolling area, so body can fill what the
 * question leaves, and taller inputs scroll. In the header row, question takes the free width,
 * which keeps a long text beside the help button.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  content: { flexGrow: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: Margin.half, padding: Padding.standard },
  question: { flex: 1 },
  divider: { height: 5, backgroundColor: AppColors.tableCellGrey },
  body: { flex: 1 },
  save: { margin: Margin.standard },
});
