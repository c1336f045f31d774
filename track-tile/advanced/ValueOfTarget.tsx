/*
 * Renders a total, a divider and a target through one translated string, so that a translation can
 * change their order or add words. The tags in the string pick the styled elements from the
 * components map, and the custom parent wraps loose words in Text.
 */
import { Children } from 'react';
import { View, type ViewProps } from 'react-native';
import { numberFormatters } from '../texts/formatters';
import { Trans, t } from '../texts/i18n';
import { colors } from '../ui/colors';
import { useStyleOverrides } from '../ui/styleOverrides';
import { Text } from '../ui/Text';

/** A day's total over its target: "20 / 30". */
export function ValueOfTarget({ value, color, ...props }: { value: number; target: number; color: string }) {
  const styles = useStyleOverrides(defaultStyles);
  // Formatted once, so that the visible target and its spoken label use the same text.
  const target = numberFormatters.numberFormat(props.target);
  // The two labels tell a screen reader which number is which. The divider is hidden from it
  // because it adds nothing when read aloud.
  const valueLabel = t('Tracker value, {{value}}', { value });
  const targetLabel = t('Tracker target, {{value}}', { value: target });
  return (
    <Trans
      parent={TransTextParent}
      style={styles.valueOfTarget}
      ns="track-tile-ui"
      i18nKey="advanced-tracker-value"
      defaults="<value>{{value}}</value><divider>/</divider><target>{{target}}</target>"
      values={{ value, target }}
      components={{
        value: <Text variant="bold" style={[styles.advancedValue, { color }]} accessibilityLabel={valueLabel} />,
        divider: <Text style={styles.advancedDivider} aria-hidden />,
        target: <Text style={styles.advancedTarget} accessibilityLabel={targetLabel} />,
      }}
    />
  );
}

/** A `parent` for `Trans`. A translation may have words between its tags, and a bare string in a `View` throws. */
const TransTextParent = ({ children, ...props }: ViewProps) => (
  <View {...props}>
    {Children.map(children, (child) => (typeof child === 'string' ? <Text>{child}</Text> : child))}
  </View>
);

/**
 * Baseline alignment makes the value of size 48 and the smaller target of size 28 stand on the
 * same line.
 */
const defaultStyles = {
  valueOfTarget: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center', gap: 6 },
  advancedValue: { fontSize: 48 },
  advancedDivider: { fontSize: 28, color: colors.mark },
  advancedTarget: { fontSize: 28, color: colors.subText },
} as const;
