/*
 * Offers edit, delete and cancel for a message in a bottom sheet. It keeps no state and doesn't
 * know the message: the parent shows it by mounting it, and the callbacks carry the message. Edit
 * and delete close the sheet before they act, while cancel just closes it.
 */
import { StyleSheet, Text } from 'react-native';
import { TouchableOpacityDebounced } from '@/common/buttons';
import { BottomSheet } from '@/common/sheets';
import { useIntl } from '@/common/social-ui/intl';
import { borderWidth, colors, fontSize, fontWeight, spacing } from '@/common/theme/socialTokens';

type Props = {
  /** Without it there is no edit button. */
  onEdit?: () => void;
  onDelete: () => void;
  onClose: () => void;
};

/** The actions for one of the user's own messages. Mount it while it is open. */
export function MessageActionsModal({ onEdit, onDelete, onClose }: Props) {
  const { formatMessage } = useIntl();
  // Closing comes first. The action still runs afterwards because this handler has captured it,
  // even if onClose makes the parent drop its selection.
  const closeAnd = (action: () => void) => () => {
    onClose();
    action();
  };
  return (
    <BottomSheet
      onClose={onClose}
      accessibilityLabel={formatMessage({ id: 'UyLpjM', defaultMessage: 'Show more actions' })}
    >
      {onEdit && (
        <Action title={formatMessage({ id: 'jMj4V3', defaultMessage: 'Edit Message' })} onPress={closeAnd(onEdit)} />
      )}
      <Action title={formatMessage({ id: 'TwEM4f', defaultMessage: 'Delete Message' })} onPress={closeAnd(onDelete)} />
      <Action title={formatMessage({ id: '47FYwb', defaultMessage: 'Cancel' })} isLast onPress={onClose} />
    </BottomSheet>
  );
}

/**
 * The last action has no line below it and is bold, which sets Cancel apart from the others.
 */
const Action = ({ title, isLast, onPress }: { title: string; isLast?: boolean; onPress: () => void }) => (
  <TouchableOpacityDebounced
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.action, !isLast && styles.divided]}
  >
    <Text style={[styles.title, isLast && styles.bold]}>{title}</Text>
  </TouchableOpacityDebounced>
);

const styles = StyleSheet.create({
  action: { alignItems: 'center', padding: spacing._4 },
  divided: { borderBottomWidth: borderWidth.sm, borderBottomColor: colors.highlight },
  title: { fontSize: fontSize.lg, color: colors.text1 },
  bold: { fontWeight: fontWeight.bold },
});
