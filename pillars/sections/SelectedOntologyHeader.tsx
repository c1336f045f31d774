/*
 * Shows the selected value in a bar that is rendered even without a selection, so that the content
 * below doesn't jump and the live region is already there when a value arrives to be announced.
 */
import { StyleSheet, View } from 'react-native';
import { AppColors, fontWeights, Margin, P1, ZQSpacing } from '@/common/theme';
import { t } from '@/core/i18n';

export const SelectedOntologyHeader = ({ selectedValue }: { selectedValue?: string }) => (
  <View testID="selected-header" accessibilityLiveRegion="polite" style={styles.row}>
    {selectedValue ? (
      <>
        <P1>{t('Selected:')}</P1>
        <P1 testID="selected-header-title" style={styles.value}>
          {selectedValue}
        </P1>
      </>
    ) : (
      // An empty text keeps the row's height.
      <P1> </P1>
    )}
  </View>
);

/**
 * `flexShrink` lets a long value wrap inside the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: ZQSpacing.xs,
    paddingVertical: ZQSpacing.m,
    paddingHorizontal: Margin.standard,
    backgroundColor: AppColors.tableCellGrey,
  },
  value: { ...fontWeights.bold, flexShrink: 1 },
});
