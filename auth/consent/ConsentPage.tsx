/*
 * Shows one consent form as a scrollable page with a title, a Markdown body and, if a question is
 * given, a checkbox with an accept button. The page keeps no state of its own: the parent owns the
 * tick and the progress, and learns of presses through `toggle` and `accept`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BigActionButton } from '@/common/buttons';
import { CheckboxRow } from '@/common/inputs';
import { Markdown } from '@/common/markdown';
import { AppColors, H2, Margin } from '@/common/theme';
import { t } from '@/core/i18n';
import { openURL } from '@/core/links';
import { ScreenFocus } from '@/platform/views/screenFocus';
import { type ConsentForm, consentBody, consentCheckboxLabel, consentTitle } from './consentForm';

/**
 * Both flags act on the accept button: it is disabled until `isTicked` is true and shows its
 * progress while `isAccepting` is true.
 */
type Props = {
  form: ConsentForm;
  /** The checkbox and the accept button. Without it the form is read-only. */
  question?: { isTicked: boolean; toggle: () => void; isAccepting: boolean; accept: () => void };
};

export function ConsentPage({ form, question }: Props) {
  // The bottom inset is added to the normal padding, so the last button can be scrolled clear of
  // the system's bar.
  const { bottom } = useSafeAreaInsets();
  // One label serves as the visible text and as the accessibility label, so both say the same.
  const label = consentCheckboxLabel(form);
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, { paddingBottom: Margin.large + bottom }]}>
      <View>
        {/*
            The next agreement replaces this page, and with it the focused button. So move the focus to the new page.
        */}
        <ScreenFocus isFocused />
        <H2 role="heading" aria-level={2}>
          {consentTitle(form)}
        </H2>
      </View>
      <Markdown style={markdownStyles} onLinkPress={openURL}>
        {consentBody(form)}
      </Markdown>
      {question && (
        <>
          <View testID="i_agree_check_box">
            <CheckboxRow
              role="radio"
              accessibilityLabel={label}
              testID="usDataCheckbox"
              value={question.isTicked}
              onChange={question.toggle}
              text={label}
            />
          </View>
          <BigActionButton
            title={t('I Agree')}
            testID="accept-eula"
            style={styles.button}
            disabled={!question.isTicked}
            loading={question.isAccepting}
            onPress={question.accept}
          />
        </>
      )}
    </ScrollView>
  );
}

const markdownStyles = { link: { color: '#00A1CC' } };

/**
 * The content takes the full width up to 640 and is centred beyond that. A window 1000 wide leaves
 * 180 free on each side, while one 390 wide is filled completely.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { padding: Margin.large, gap: Margin.medium, width: '100%', maxWidth: 640, alignSelf: 'center' },
  button: { width: 284, alignSelf: 'center', marginVertical: Margin.large },
});
