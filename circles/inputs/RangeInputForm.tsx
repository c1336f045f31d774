import { useRoute } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ValidatedTextInputHandle } from '@/common/inputs';
import { Divider } from '@/common/lists';
import { closeScreen, useScreenNavigation } from '@/common/navigation';
import { Margin, Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import { EditTextInput } from './EditTextInput';
import { InputModalFormGroup, SupportMessage } from './InputModalFormGroup';
import { type Bound, parseBound, type Range, type RangeRules, rangeErrors } from './range';

type Props = {
  /** The explanation above the inputs. */
  message?: string;
  /** "minimum" and "maximum" by default. */
  labels?: Record<Bound, string>;
  unit: string;
  /** The range that the form starts with. */
  initial?: Range | null;
  rules: RangeRules;
  onSave: (range: Range) => void;
  subheader?: ReactNode;
};

const boundLabels = () => ({
  min: t('minimum'),
  max: t('maximum'),
});

/** Fills a screen, and closes it after a save. An input shows its error once the user has left it or pressed "Save". */
export function RangeInputForm({ message, labels = boundLabels(), unit, initial, rules, onSave, subheader }: Props) {
  const navigation = useScreenNavigation();
  const route = useRoute();
  // Keep the texts as typed. If only the number were kept, "62." would turn into "62" before the user can add a
  // decimal.
  const [texts, setTexts] = useState({ min: String(initial?.min ?? ''), max: String(initial?.max ?? '') });
  const [left, setLeft] = useState({ min: false, max: false });
  const maximum = useRef<ValidatedTextInputHandle>(null);
  const range: Range = { min: parseBound(texts.min), max: parseBound(texts.max) };
  const errors = rangeErrors(range, rules, left.max);

  function save() {
    setLeft({ min: true, max: true });
    const { min, max } = rangeErrors(range, rules, true);
    if (min || max) return;
    onSave(range);
    closeScreen(navigation, route);
  }

  const input = (bound: Bound) => ({
    labelTop: labels[bound],
    value: texts[bound],
    suffixText: range[bound] == null ? undefined : unit,
    placeholder: '--',
    keyboardType: 'number-pad' as const,
    showError: left[bound],
    errorMessage: errors[bound],
    onChangeText: (text: string) =>
      setTexts((current) => ({ ...current, [bound]: parseBound(text) === undefined ? '' : text })),
    onBlur: () => setLeft((current) => ({ ...current, [bound]: true })),
  });

  return (
    <InputModalFormGroup disabled={range.min == null && range.max == null} onSavePress={save}>
      {message ? <SupportMessage>{message}</SupportMessage> : null}
      <Divider />
      {subheader}
      <View style={styles.inputs}>
        <EditTextInput
          {...input('min')}
          autoFocus
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => maximum.current?.focus()}
        />
        <EditTextInput {...input('max')} ref={maximum} />
      </View>
    </InputModalFormGroup>
  );
}

const styles = StyleSheet.create({ inputs: { padding: Padding.standard, gap: Margin.large } });
