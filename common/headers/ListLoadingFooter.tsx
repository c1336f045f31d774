/*
 * Ends a list with the lower edge of its card and, during loading, a spinner. It is at least 80
 * high while loading and a standard margin otherwise, which leaves space below the last row.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AppColors, Margin, shadow } from '@/common/theme';
import { t } from '@/core/i18n';

type Props = {
  loading: boolean;
  /**
   * Without rows there is no card to close, so the edge is left out.
   */
  hasMembers: boolean;
};

export const ListLoadingFooter = ({ loading, hasMembers }: Props) => (
  <View style={{ minHeight: loading ? 80 : Margin.standard }}>
    {hasMembers && <View style={styles.edge} />}
    {loading && (
      <ActivityIndicator
        size="large"
        color={AppColors.ovraBlue}
        accessibilityLabel={t('16bfbf9c462762cf1cba4134ec53c504', { defaultValue: 'Loading' })}
        style={styles.spinner}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  // Closes the card that the rows above form.
  edge: {
    ...shadow(2, AppColors.boxShadow, 1, 3),
    height: 5,
    marginTop: -5,
    marginHorizontal: Margin.standard,
    backgroundColor: AppColors.backgroundLightGray,
  },
  spinner: { flex: 1 },
});
