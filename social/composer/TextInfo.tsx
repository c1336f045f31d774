/*
 * Shows a toolbar button that opens a dialog with samples of Markdown: bold, italic, struck text
 * and a link. The button's component owns the open state and reports each change to its parent.
 * The dialog is mounted only while open and has no state of its own, so each way of closing it
 * runs the same `onClose`, which leads back to `toggle`.
 */
import ALargeSmall from 'lucide-react-native/icons/a-large-small';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { borderRadius, borderWidth, colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';
import { settings } from '@/core/config';
import { Modal } from '@/platform/views/modal';
import { Pressable } from '@/platform/views/touchable';
import { ToolbarButton } from './ToolbarButton';

/** The button that opens the help on Markdown. */
export function TextInfo({ onTextInfoToggle }: { onTextInfoToggle?: (isOpen: boolean) => void }) {
  const label = useIntl().formatMessage({ id: 'OMmoIT', defaultMessage: 'Text info' });
  const [isOpen, setIsOpen] = useState(false);
  // The single place where the state changes, so the parent's view of the dialog can't drift from
  // what is shown. The parent is told on opening and on closing.
  function toggle(next: boolean) {
    setIsOpen(next);
    onTextInfoToggle?.(next);
  }
  return (
    <>
      <ToolbarButton Icon={ALargeSmall} label={label} onPress={() => toggle(true)} />
      {isOpen && <FormattingHelp onClose={() => toggle(false)} />}
    </>
  );
}

/**
 * Closes in three ways: the Close button, a press beside the dialog, and the system's request,
 * such as the back button on Android.
 */
function FormattingHelp({ onClose }: { onClose: () => void }) {
  const { formatMessage } = useIntl();
  // Used twice: as the visible heading and as the accessible name of the modal.
  const title = formatMessage({ id: 'D2tvrt', defaultMessage: 'Formatting Overview:' });
  const bold = formatMessage({ id: 'TkTjMz', defaultMessage: 'This is bold text' });
  const italic = formatMessage({ id: 'uFT78w', defaultMessage: 'This is italic text' });
  const close = formatMessage({ id: 'rbrahO', defaultMessage: 'Close' });
  // Each sample shows its markers as plain text around words in the resulting style, so the first
  // line reads "**This is bold text**" with only the words in bold. `before` is also the React key
  // of the line, so two samples can't share the same opening marker.
  const examples = [
    { before: '**', text: bold, after: '**', style: styles.bold },
    { before: '__', text: bold, after: '__', style: styles.bold },
    { before: '*', text: italic, after: '*', style: styles.italic },
    { before: '_', text: italic, after: '_', style: styles.italic },
    {
      before: '~~',
      text: formatMessage({ id: 'lH8y+X', defaultMessage: 'Strikethrough' }),
      after: '~~',
      style: styles.struck,
    },
  ];

  // The link sample is put together from literal brackets, a translated text and a URL from the
  // settings. It is styled like a link but has no press handler.
  return (
    <Modal transparent statusBarTranslucent animationType="fade" aria-label={title} onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View style={styles.dialog}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          {examples.map(({ before, text, after, style }) => (
            <Text key={before} style={styles.line}>
              {before}
              <Text style={style}>{text}</Text>
              {after}
            </Text>
          ))}
          <Text role="heading" style={[styles.line, styles.bold, styles.links]}>
            {formatMessage({ id: 'qCcwo3', defaultMessage: 'Links' })}
          </Text>
          <Text style={styles.line}>
            [{formatMessage({ id: 'k5KdCo', defaultMessage: 'link text' })}](
            <Text style={styles.link}>{settings.urls.exampleLink}</Text>)
          </Text>
          <Touchable accessibilityRole="button" accessibilityLabel={close} onPress={onClose} style={styles.close}>
            <Text style={styles.closeText}>{close}</Text>
          </Touchable>
        </View>
        {/* After the dialog, so that "Close" gets the focus first. */}
        <Pressable accessible={false} aria-hidden tabIndex={-1} onPress={onClose} style={styles.beside} />
      </View>
    </Modal>
  );
}

/**
 * `beside` fills the whole backdrop and comes later in the tree, so it would cover the dialog and
 * take its presses. The `zIndex` of `dialog` lifts it above that layer, which leaves only the area
 * around it to close the help on a press.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'center', padding: spacing._8, backgroundColor: colors.backdrop },
  beside: { position: 'absolute', inset: 0 },
  dialog: {
    zIndex: 1,
    gap: spacing._2,
    padding: spacing._6,
    paddingBottom: spacing._3,
    borderRadius: borderRadius.xxxl,
    backgroundColor: colors.base,
  },
  title: {
    marginBottom: spacing._1,
    paddingBottom: spacing._3,
    borderBottomWidth: borderWidth.sm,
    borderColor: colors.separator,
    fontSize: fontSize.lg,
    fontWeight: fontWeight.bold,
    color: colors.text1,
  },
  line: { fontSize: fontSize.med, color: colors.text1 },
  bold: { fontWeight: fontWeight.bold },
  italic: { fontStyle: 'italic' },
  struck: { textDecorationLine: 'line-through' },
  links: { marginTop: spacing._2 },
  link: { color: colors.primary, textDecorationLine: 'underline' },
  close: { alignSelf: 'flex-end', padding: spacing._3, marginEnd: spacing.minus_3 },
  closeText: { fontSize: fontSize.lg, fontWeight: fontWeight.bold, color: colors.primary },
});
