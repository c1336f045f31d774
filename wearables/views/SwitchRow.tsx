/*
 * Places a title beside a native switch, and names the parts for tests after a single testID.
 */
import { StyleSheet, Switch, type SwitchProps, Text, View } from 'react-native';
import { t } from '@/core/i18n';
import { mergeStyles, type StylesOf } from './styles';
import { Margin, Typography } from './tokens';

type Props = SwitchProps & { title: string; styles?: StylesOf<typeof SwitchRowDefaultStyles> };

/**
 * The remaining props go to the switch. The container gets the plain testID and the switch a
 * suffixed one: `sync` gives `sync-switch`. Without a testID the parts have none either, rather
 * than one that starts with "undefined".
 */
export function SwitchRow({ testID, title, accessibilityLabel, styles: overrides, ...switchProps }: Props) {
  const styles = mergeStyles(SwitchRowDefaultStyles, overrides);
  return (
    <View testID={testID} style={styles.container}>
      <View testID={testID && `${testID}-switch-label`} style={styles.textWrapper}>
        <Text style={styles.headerText}>{title}</Text>
      </View>
      <Switch
        {...switchProps}
        testID={testID && `${testID}-switch`}
        accessibilityLabel={accessibilityLabel ?? t('{{title}} app switch', { title })}
      />
    </View>
  );
}

export const SwitchRowDefaultStyles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', gap: Margin.small, minHeight: 33 },
  headerText: { ...Typography.body, fontWeight: 'bold' },
  textWrapper: { flex: 1 },
});
