/*
 * Ends a list with the bottom edge of its card and, during a load, with a spinner in a space at
 * least 80 high.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/common/loading/Spinner';
import { AppColors, Margin, shadow } from '@/common/theme';

type Props = {
  loading: boolean;
  /**
   * When false, no edge is drawn, as there is no card above to close.
   */
  hasMembers: boolean;
};

export const ListLoadingFooter = ({ loading, hasMembers }: Props) => (
  <View style={{ minHeight: loading ? 80 : Margin.standard }}>
    {hasMembers && <View style={styles.edge} />}
    {loading && <Spinner color={AppColors.ovraBlue} style={styles.spinner} />}
  </View>
);

/**
 * The top margin of -5 cancels the edge's height of 5, so the edge adds nothing to the footer's
 * height.
 */
const styles = StyleSheet.create({
  // The bottom edge of the card that the rows above form.
  edge: {
    ...shadow(2, AppColors.boxShadow, 1, 3),
    height: 5,
    marginTop: -5,
    marginHorizontal: Margin.standard,
    backgroundColor: AppColors.backgroundLightGray,
  },
  spinner: { flex: 1 },
});
