/*
 * Places a subtract and an add button around the caller's content; it holds no amount itself, so
 * the `onPress` functions must change it and `children` must show it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SmallIconButton } from '@/common/buttons';
import { CustomIconName, IconSize } from '@/common/icons';
import { useCurrentTheme } from '@/common/theme';

/**
 * The label is required because the button shows only an icon, which gives a screen reader no
 * text.
 */
type StepButton = { accessibilityLabel: string; testID: string; onPress: () => void };

type Props = { subtract: StepButton; add: StepButton; children: ReactNode };

/** An amount between the buttons that change it. */
export function Stepper({ subtract, add, children }: Props) {
  const { primaryColor } = useCurrentTheme();
  // Shared by both buttons, so that they look and react alike. Without `shouldDebounce: false`,
  // quick presses in a row could count as one.
  const button = { size: IconSize.medium, color: primaryColor, shouldDebounce: false, style: styles.button };
  return (
    <View style={styles.row}>
      <SmallIconButton {...button} {...subtract} iconName={CustomIconName.remove_circle_outline} />
      {children}
      <SmallIconButton {...button} {...add} iconName={CustomIconName.add_circle_outline} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
