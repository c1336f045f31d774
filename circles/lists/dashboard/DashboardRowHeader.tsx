/*
 * Renders the header of a dashboard row: a title on the left and a link to the full list on the
 * right. While the row loads, both are placeholders of fixed width and there is nothing to press.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/common/buttons';
import { LoadingText } from '@/common/loading';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, fontSizes, Margin, Padding, textStyles } from '@/common/theme';

type Props = {
  /**
   * Replaces the link by a placeholder without a handler, so the full list can't be opened from
   * here until the row has loaded or failed.
   */
  loading: boolean;
  title: string;
  /** Only greys the link, which stays pressable. */
  disableSeeAll?: boolean;
  /**
   * Defaults to "See All".
   */
  seeAllLabel?: string;
  /**
   * Read by screen readers in place of the visible label, which can be as short as "View" and says
   * nothing about the row.
   */
  seeAllAccessibilityLabel: string;
  onSeeAllPress: () => void;
};

export function DashboardRowHeader({
  loading,
  title,
  disableSeeAll,
  seeAllLabel,
  seeAllAccessibilityLabel,
  onSeeAllPress,
}: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.header}>
      <LoadingText
        loading={loading}
        role="heading"
        aria-level={2}
        style={styles.title}
        loadingStyle={styles.loadingTitle}
      >
        {title}
      </LoadingText>
      {loading ? (
        <LoadingText loading animate={false} style={styles.link} loadingStyle={styles.loadingLink} />
      ) : (
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={seeAllAccessibilityLabel}
          hitSlop={10}
          onPress={onSeeAllPress}
        >
          <Text style={[styles.link, disableSeeAll && styles.disabledLink]}>
            {seeAllLabel ?? formatMessage({ id: 'fg1RPz', defaultMessage: 'See All' })}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Margin.standard,
    paddingHorizontal: Padding.standard,
  },
  title: { ...textStyles.bold, ...textStyles.dark, flexShrink: 1, fontSize: fontSizes.xLarge },
  link: { ...textStyles.semibold, color: AppColors.ovraBlue, fontSize: fontSizes.large, lineHeight: 24 },
  disabledLink: { color: AppColors.disabledText },
  loadingTitle: { width: 150 },
  loadingLink: { width: 56 },
});
