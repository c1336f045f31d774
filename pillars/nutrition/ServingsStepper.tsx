/*
 * Shows an amount of servings between a button to subtract and one to add. It keeps no state: the
 * parent passes the amount and changes it in the two callbacks, so the size of a step and the
 * limits are the parent's concern.
 */
import { StyleSheet, View } from 'react-native';
import { useNumberFormatter } from '@/common/helpers';
import { AppColors, B2, H1 } from '@/common/theme';
import { t } from '@/core/i18n';
import { Stepper } from '../sections/Stepper';

type Props = {
  units: number;
  /** A translated word, such as "Servings". */
  quantifier: string;
  onAddPress: () => void;
  onSubtractPress: () => void;
};

export function ServingsStepper({ units, quantifier, onAddPress, onSubtractPress }: Props) {
  const formatter = useNumberFormatter();
  return (
    <Stepper
      subtract={{
        accessibilityLabel: t('subtract amount'),
        testID: 'unit-selection-subtract',
        onPress: onSubtractPress,
      }}
      add={{
        accessibilityLabel: t('add amount'),
        testID: 'unit-selection-add',
        onPress: onAddPress,
      }}
    >
      <View style={styles.amount}>
        <H1 testID="unit-selection-unit">{formatter.format(units)}</H1>
        <B2 style={styles.quantifier}>{quantifier}</B2>
      </View>
    </Stepper>
  );
}

/**
 * The minimum width keeps the buttons in place when the number changes from "1" to "1.5", as long
 * as the text fits.
 */
const styles = StyleSheet.create({
  amount: { minWidth: 120, alignItems: 'center' },
  quantifier: { color: AppColors.subtitleGray },
});
