/*
 * Wraps the native field with a note below it, which is either the validation error or the helper
 * text. The caller validates on each render and passes the message in; this component decides only
 * when to show it, which is from the first blur on.
 */
import { useState } from 'react';
import { TextInput as Field, type StyleProp, Text, type TextInputProps, View, type ViewStyle } from 'react-native';
import { makeStyles, useTheme } from '../theme';

interface Props extends Omit<TextInputProps, 'style'> {
  helperText?: string;
  /** Shown once the field has lost the focus. */
  validationError?: string | null;
  /**
   * Goes to the container around field and note, not to the field.
   */
  style?: StyleProp<ViewStyle>;
}

const testIds = { errorText: 'text-input-error-text', helperText: 'text-input-helper-text' };

function ValidatedField({ helperText, validationError, style, ...props }: Props) {
  const styles = useStyles();
  const { palette } = useTheme();
  // Never reset, so after the first blur an error comes and goes with each keystroke.
  const [touched, setTouched] = useState(false);
  const error = touched && validationError;
  // The error takes the place of the helper text, which returns once the text is valid.
  const note = error || helperText;
  return (
    <View style={[styles.container, style]}>
      <Field
        placeholderTextColor={palette.placeholderText}
        aria-invalid={Boolean(error)}
        {...props}
        onBlur={() => setTouched(true)}
        style={[styles.field, props.multiline && styles.multiline, Boolean(error) && styles.invalidField]}
      />
      {Boolean(note) && (
        <Text
          testID={error ? testIds.errorText : testIds.helperText}
          role={error ? 'alert' : undefined}
          style={[styles.note, Boolean(error) && styles.error]}
        >
          {note}
        </Text>
      )}
    </View>
  );
}

export const TextInput = Object.assign(ValidatedField, { testIds });

/**
 * `field` comes first in the style array, so that `invalidField` can replace its border colour.
 */
const useStyles = makeStyles(({ palette, shape, spacing, typography }) => ({
  container: { marginBottom: spacing(1.5) },
  field: {
    ...typography.input,
    minHeight: 36,
    paddingHorizontal: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.black[100],
    borderRadius: shape.borderRadius.small,
    color: palette.black.main,
  },
  multiline: { paddingVertical: spacing(1), flexGrow: 1, textAlignVertical: 'top' },
  invalidField: { borderColor: palette.red[500] },
  note: { ...typography.caption, color: palette.black[400], marginTop: spacing(1), marginEnd: spacing(1.5) },
  error: { color: palette.red[500] },
}));
