import { Image, StyleSheet } from 'react-native';
import { Touchable } from '@/common/buttons';
import { CommonImages } from '@/common/images';
import { AppColors, Margin, P1 } from '@/common/theme';

interface Props {
  value: boolean;
  onChange: (value: boolean) => void;
  text: string;
  disabled?: boolean;
  testID?: string;
}

export function CheckboxRow({ value, onChange, text, disabled, testID }: Props) {
  const { check_box, check_box_filled } = CommonImages.buttons.zq;
  return (
    <Touchable
      accessibilityRole="checkbox"
      aria-checked={value}
      aria-label={text}
      disabled={disabled}
      onPress={() => onChange(!value)}
      testID={testID}
      style={styles.row}
    >
      <Image
        source={value ? check_box_filled : check_box}
        tintColor={value ? AppColors.ovraBlue : AppColors.unselectedBlack}
        style={styles.box}
      />
      <P1 style={styles.text}>{text}</P1>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Margin.medium, minHeight: 44 },
  box: { width: 24, height: 24 },
  text: { flex: 1 },
});
