/*
 * Shows one password rule as an icon with its text: a blue checked circle and lighter text once
 * the rule is met, a pale empty circle and black text until then.
 */
import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { StyleSheet, View } from 'react-native';
import { AppColors, P1, ZQSpacing } from '@/common/theme';

/**
 * The whole row is one accessible element, so a screen reader announces the rule together with its
 * checked state. Nothing here reacts to a press.
 */
export function PasswordRuleRow({ isValid, ruleText }: { isValid: boolean; ruleText: string }) {
  const Icon = isValid ? CircleCheck : Circle;
  return (
    <View
      style={styles.row}
      accessible
      accessibilityRole="checkbox"
      aria-checked={isValid}
      accessibilityLabel={ruleText}
    >
      <Icon size={18} style={styles.icon} color={isValid ? AppColors.ovraBlue : AppColors.text.veryLight} />
      <P1 style={[styles.text, isValid && styles.kept]}>{ruleText}</P1>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: ZQSpacing.s },
  // Aligns the icon with the first line of a rule that wraps.
  icon: { marginTop: 1 },
  text: { flex: 1, marginStart: ZQSpacing.s, color: AppColors.black },
  kept: { color: AppColors.text.light },
});
