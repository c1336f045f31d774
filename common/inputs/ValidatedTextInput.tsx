import { memo, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { AppColors, B2, Subtitle1, textStyles, ZQSpacing } from '@/common/theme';
import { useRenderedHandler } from '@/platform/views/renderedHandler';

export type ValidationResult = {
  title?: string;
};

export type ValidatedTextInputHandle = {
  focus(): void;
};

export interface ValidatedTextInputProps extends TextInputProps {
  ref?: Ref<ValidatedTextInputHandle>;
  label?: string;
  /** Returns what is wrong with the text, if anything. Called on every change, but not for the initial value. */
  validate?: (text: string) => ValidationResult | null | undefined;
  /** Drops the blanks around the text, such as the one that a keyboard adds after a suggested e-mail address. */
  trimmed?: boolean;
  /** What is wrong with the text, for a caller that checks it at other times. */
  error?: string;
  /** Rendered at the end of the field, above its underline. */
  endAdornment?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  /** Spread onto the `TextInput` last, so these override all other props. */
  textInputProps?: TextInputProps;
}

export const ValidatedTextInput = memo(function ValidatedTextInput({
  ref,
  label,
  accessibilityLabel = label,
  validate,
  trimmed = false,
  error,
  onChangeText,
  endAdornment,
  containerStyle,
  textInputProps,
  onFocus,
  onBlur,
  onSubmitEditing,
  style,
  ...props
}: ValidatedTextInputProps) {
  const [isFocused, setIsFocused] = useState(false);
  const [result, setResult] = useState<ValidationResult | null | undefined>();
  const message = error ?? result?.title;
  const isWrong = Boolean(error || result);
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);
  const submit = useRenderedHandler(onSubmitEditing);

  function change(typed: string) {
    const text = trimmed ? typed.trim() : typed;
    onChangeText?.(text);
    if (validate) setResult(validate(text));
  }

  return (
    <View>
      {label !== undefined && <Subtitle1 style={styles.label}>{label}</Subtitle1>}
      <View testID="input-container" style={[styles.box, underline(isFocused, isWrong), containerStyle]}>
        <TextInput
          ref={input}
          accessibilityLabel={accessibilityLabel}
          aria-invalid={isWrong}
          underlineColorAndroid="transparent"
          placeholderTextColor={AppColors.text.light}
          // react-native-web supports only the older `blurOnSubmit`, not `submitBehavior`.
          blurOnSubmit={props.submitBehavior === 'submit' ? false : undefined}
          {...props}
          onChangeText={change}
          onSubmitEditing={submit}
          onFocus={(event) => {
            setIsFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, style]}
          {...textInputProps}
        />
        {endAdornment}
      </View>
      {message ? (
        <B2 accessibilityLabel={message} accessibilityLiveRegion="polite" style={styles.message}>
          {message}
        </B2>
      ) : null}
    </View>
  );
});

/** The underline gets thicker on focus, which replaces the browser's focus ring. */
function underline(isFocused: boolean, isWrong: boolean): ViewStyle {
  if (!isFocused) return { borderBottomColor: isWrong ? AppColors.errorRed : AppColors.progressLightGray };
  const color = isWrong ? AppColors.errorRed : AppColors.ovraBlue;
  return { borderBottomColor: color, boxShadow: `0 1px 0 ${color}` };
}

const styles = StyleSheet.create({
  label: { color: AppColors.textDisabledLow },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ZQSpacing.s,
    borderBottomWidth: 1,
  },
  input: {
    ...textStyles.regular,
    ...textStyles.body,
    ...textStyles.dark,
    flex: 1,
    minHeight: 40,
    outlineStyle: 'solid',
    outlineWidth: 0,
    textAlignVertical: 'bottom',
  },
  message: { color: AppColors.errorRed },
});
