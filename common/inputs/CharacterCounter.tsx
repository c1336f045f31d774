/*
 * Renders the length of a text next to its limit, such as "80/280", and changes the colour once
 * the limit is exceeded.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { useNumberFormatter } from '@/common/helpers/formatters';
import { AppColors, fontSizes, textStyles } from '@/common/theme';
import { fractionSeparator } from './fractionSeparator';

type Props = {
  stringValue?: string;
  characterLimit: number;
  isEditing: boolean;
  countDown?: boolean;
  hint?: string;
  style?: StyleProp<TextStyle>;
};

/** Shown while the text is edited, and whenever it is too long. */
export function CharacterCounter({
  stringValue = '',
  characterLimit,
  isEditing,
  countDown = true,
  hint,
  style,
}: Props) {
  // The hook has to stay above the early return, as React needs the same hooks in the same order
  // on every render.
  const { format } = useNumberFormatter();
  // Counts UTF-16 code units, so that most emoji count as two or more.
  const { length } = stringValue;
  // A text of exactly the limit is not over it: 280 of 280 shows 0 left.
  const isOver = length > characterLimit;
  if (!isEditing && !isOver) return null;
  return (
    <Text style={[styles.counter, isOver && styles.over, style]}>
      {format(countDown ? characterLimit - length : length)}
      {fractionSeparator()}
      {format(characterLimit)}
      {hint ? ` ${hint}` : null}
    </Text>
  );
}

const styles = StyleSheet.create({
  counter: { ...textStyles.regular, fontSize: fontSizes.xSmall, color: AppColors.text.veryLight },
  over: { color: AppColors.ovraRed },
});
