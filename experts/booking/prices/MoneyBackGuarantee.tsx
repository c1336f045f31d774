/*
 * Shows a fixed, translated promise of a refund next to a drawing of a coin; it takes no props and
 * keeps no state.
 */
import { Text, View } from 'react-native';
import { useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { MoneyBackCoin } from '../drawings';

/**
 * Shared by the coin and the text style, so that the two stay the same green whatever the theme
 * is.
 */
const color = '#0FA41C';

export function MoneyBackGuarantee() {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <MoneyBackCoin color={color} />
      <Text style={styles.text}>{t('moneyBackGuarantee', { defaultValue: 'Money Back Guarantee' })}</Text>
    </View>
  );
}

const useStyles = makeStyles(({ spacing, typography }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.75) },
  text: { ...typography.subtitle, ...typography.fontWeightBold, color },
}));
