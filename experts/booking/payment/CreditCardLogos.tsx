/*
 * Draws the logos of four card brands and Stripe in a row. A passed `style` comes last, so it
 * overrides the row's own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AMEX, Discover, Mastercard, PoweredByStripe, Visa } from '../drawings';

export const CreditCardLogos = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <Visa />
    <AMEX />
    <Mastercard />
    <Discover />
    <PoweredByStripe />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 5 } });
