/*
 * Renders the title line of a card, with a level 3 heading for screen readers. Without an icon its
 * column is left out, unlike in `WearableRowDetailSection`, so the title starts at the edge.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { mergeStyles, type StylesOf } from './styles';
import { Padding, Typography } from './tokens';

type Props = {
  /**
   * Also names the view around the title: `row` gives `row-header-label`. Without it, neither view
   * gets a test ID.
   */
  testID?: string;
  title: string;
  icon?: ReactNode;
  styles?: StylesOf<typeof WearableRowHeaderDefaultStyles>;
};

export function WearableRowHeader({ testID, title, icon, styles: overrides }: Props) {
  const styles = mergeStyles(WearableRowHeaderDefaultStyles, overrides);
  return (
    <View testID={testID} style={styles.container}>
      {icon && <View style={styles.iconWrapper}>{icon}</View>}
      <View testID={testID && `${testID}-header-label`} style={styles.textWrapper}>
        <Text role="heading" aria-level={3} style={styles.headerText}>
          {title}
        </Text>
      </View>
    </View>
  );
}

export const WearableRowHeaderDefaultStyles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center', gap: Padding.medium },
  headerText: Typography.title,
  iconWrapper: { width: 31, alignItems: 'center' },
  textWrapper: { flex: 1 },
});
