import { StyleSheet, View } from 'react-native';
import { SmallIconButton } from '@/common/buttons';
import { useNumberFormatter } from '@/common/helpers';
import { CustomIconName, IconSize } from '@/common/icons';
import { AppColors, B2, H1, useCurrentTheme } from '@/common/theme';
import { t } from '@/core/i18n';

type Props = {
  units: number;
  /** A translated word, such as "Servings". */
  quantifier: string;
  onAddPress: () => void;
  onSubtractPress: () => void;
};

export function ServingsStepper({ units, quantifier, onAddPress, onSubtractPress }: Props) {
  const { primaryColor } = useCurrentTheme();
  const formatter = useNumberFormatter();
  const button = { size: IconSize.medium, color: primaryColor, shouldDebounce: false, style: styles.button };
  return (
    <View style={styles.row}>
      <SmallIconButton
        {...button}
        iconName={CustomIconName.remove_circle_outline}
        accessibilityLabel={t('dec5ec59422845074a66d6dfa9d4865b', { defaultValue: 'subtract amount' })}
        testID="unit-selection-subtract"
        onPress={onSubtractPress}
      />
      <View style={styles.amount}>
        <H1 testID="unit-selection-unit">{formatter.format(units)}</H1>
        <B2 style={styles.quantifier}>{quantifier}</B2>
      </View>
      <SmallIconButton
        {...button}
        iconName={CustomIconName.add_circle_outline}
        accessibilityLabel={t('99704985a7c3a35104bd66b655207045', { defaultValue: 'add amount' })}
        testID="unit-selection-add"
        onPress={onAddPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  amount: { minWidth: 120, alignItems: 'center' },
  quantifier: { color: AppColors.subtitleGray },
});
