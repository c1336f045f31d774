/*
 * Lays out the circles dashboard: a search button, up to three horizontal rows and a fixed footer
 * for creating a circle. One hook loads the data for the rows, and each row component turns its
 * state into a header and a list. The header and the list get the same row, so their placeholders
 * appear and go together.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { StickyFooter } from '@/common/buttons';
import { useIntl } from '@/common/social-ui/intl';
import { AppColors, Padding } from '@/common/theme';
import { t } from '@/core/i18n';
import {
  useCirclesListRoute,
  useCirclesSearchRoute,
  useCreateCircleRoute,
  useMyCirclesRoute,
  useRecommendedCirclesRoute,
} from '../row/useCircleRoutes';
import { SearchButton } from '../search/DebouncedSearchInput';
import { DashboardRowHeader } from './DashboardRowHeader';
import { HorizontalCircleList } from './HorizontalCircleList';
import { type CircleRow, useDashboardCircles } from './useDashboardCircles';

/**
 * The route hooks are called right in the JSX and return the press handlers. They must run on each
 * render, so don't move them into a condition or a callback.
 */
export default function CirclesDashboardScreen() {
  const { formatMessage } = useIntl();
  // `isLoading` is true while at least one row loads, which keeps the create button disabled until
  // then. A failed row doesn't hold it back.
  const { mine, featured, recommended, showsRecommended, isLoading } = useDashboardCircles();
  return (
    <View style={styles.screen}>
      <SearchButton onPress={useCirclesSearchRoute()} />
      <ScrollView testID="circle-dashboard" contentContainerStyle={styles.rows}>
        <MyCircles row={mine} />
        <FeaturedCircles row={featured} />
        {showsRecommended && <RecommendedCircles row={recommended} />}
      </ScrollView>
      <StickyFooter
        title={formatMessage({ id: '6sjkH4', defaultMessage: 'Create a Circle' })}
        disabled={isLoading}
        onPress={useCreateCircleRoute()}
      />
    </View>
  );
}

type RowProps = { row: CircleRow };

function MyCircles({ row }: RowProps) {
  const { formatMessage } = useIntl();
  // Stays undefined while the row loads or after it failed, so the title then has no number. A
  // loaded row without circles gives 0, which shows "My Circles (0)" and greys the link. That is
  // why the title tests for undefined and not for a falsy count.
  const circleCount = row.kind === 'ready' ? row.circles.length : undefined;
  return (
    <View testID="my-circles-row">
      <DashboardRowHeader
        loading={row.kind === 'loading'}
        title={
          circleCount === undefined
            ? formatMessage({ id: 'g49HaS', defaultMessage: 'My Circles' })
            : formatMessage({ id: '7wOicD', defaultMessage: 'My Circles ({circleCount})' }, { circleCount })
        }
        disableSeeAll={circleCount === 0}
        seeAllLabel={formatMessage({ id: 'FgydNe', defaultMessage: 'View' })}
        seeAllAccessibilityLabel={formatMessage({ id: 'WWCdD3', defaultMessage: 'View all of my Circles' })}
        onSeeAllPress={useMyCirclesRoute()}
      />
      <HorizontalCircleList row={row} emptyMessage={t("You haven't joined any Circles yet.")} />
    </View>
  );
}

/**
 * Two rows show this same short label, so each adds its own accessibility label to tell the links
 * apart.
 */
const browse = { id: 'AetNAD', defaultMessage: 'Browse' } as const;

function FeaturedCircles({ row }: RowProps) {
  const { formatMessage } = useIntl();
  return (
    <View testID="featured-circles-row">
      <DashboardRowHeader
        loading={row.kind === 'loading'}
        title={formatMessage({ id: 'YbAtbq', defaultMessage: 'Featured Circles' })}
        seeAllLabel={formatMessage(browse)}
        seeAllAccessibilityLabel={formatMessage({ id: 'cVg9ZS', defaultMessage: 'Browse featured circles' })}
        onSeeAllPress={useCirclesListRoute()}
      />
      <HorizontalCircleList row={row} emptyMessage={t('No Featured Circles discovered.')} />
    </View>
  );
}

/**
 * Passes `recommended` on to the cards, unlike the other two rows.
 */
function RecommendedCircles({ row }: RowProps) {
  const { formatMessage } = useIntl();
  return (
    <View testID="recommended-circles-row">
      <DashboardRowHeader
        loading={row.kind === 'loading'}
        title={formatMessage({ id: 'Hvu27+', defaultMessage: 'Recommended Circles' })}
        seeAllLabel={formatMessage(browse)}
        seeAllAccessibilityLabel={formatMessage({ id: 'O4B2rT', defaultMessage: 'Browse recommended circles' })}
        onSeeAllPress={useRecommendedCirclesRoute()}
      />
      <HorizontalCircleList recommended row={row} emptyMessage={t('No Circle Recommendations found.')} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  rows: { paddingVertical: Padding.half, gap: Padding.medium },
});
