/*
 * Shows a circle's active members as a row of avatars that scrolls sideways, led by a count that
 * opens the circle. The caller owns the data and the paging: reaching the end asks for the next
 * page, and a spinner stays at the end as long as there is one.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/common/buttons';
import { leadingDebounce } from '@/common/helpers';
import { Chevron } from '@/common/icons';
import { HorizontalList } from '@/common/lists';
import { Spinner } from '@/common/loading';
import { AppColors, B2, Margin, P1, Padding } from '@/common/theme';
import { App, currentApp } from '@/core/config';
import { numberFormatters } from '@/core/format';
import { t } from '@/core/i18n';
import { usePushCircle } from '../usePushCircle';
import { type CellMember, CircleMember, memberCellSize } from './CircleMember';

type Circle = { id: string; name: string };

type Props = {
  circle: Circle;
  members: readonly CellMember[];
  /**
   * Passed separately because `members` may hold only the pages loaded so far. At 0 the header is
   * left out.
   */
  activeCount: number;
  /** Absent on the last page. */
  fetchNextPage?: () => void;
  /**
   * Replaces the whole strip with a spinner, even when there are members to show. Later pages have
   * the footer spinner instead.
   */
  loading?: boolean;
};

/**
 * The keys include the index, so a user who occurs twice, for example on two pages, doesn't
 * produce duplicate keys. The footer spinner has the size of a cell and so takes the place of the
 * next avatar.
 */
export function ActiveMembersStrip({ circle, members, activeCount, fetchNextPage, loading }: Props) {
  if (loading) return <Spinner testID="loading-fasting-circle" style={styles.content} />;
  const isTarvel = currentApp() === App.Tarvel;
  const size = memberCellSize();
  return (
    <HorizontalList
      testID="active-fasters-list"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
      data={members}
      keyExtractor={({ userId }, index) => `${userId}-${index}`}
      renderItem={({ item }) => <CircleMember item={item} />}
      onEndReached={() => fetchNextPage?.()}
      onEndReachedThreshold={0.1}
      ListHeaderComponent={
        activeCount ? <ActiveCountHeader circle={circle} count={activeCount} isTarvel={isTarvel} /> : null
      }
      ListFooterComponent={fetchNextPage && <Spinner style={{ width: size, height: size }} />}
      ListEmptyComponent={
        <P1>
          {isTarvel
            ? t('No one is currently fasting in this circle.')
            : t('No one is currently active in this circle.')}
        </P1>
      }
    />
  );
}

export function ActiveCountHeader({ circle, count, isTarvel }: { circle: Circle; count: number; isTarvel: boolean }) {
  const pushCircle = usePushCircle();
  // The debounced function remembers the last tap, so it must outlive a render. It is made anew
  // only when `pushCircle` changes.
  const open = useMemo(() => leadingDebounce(pushCircle, 300), [pushCircle]);
  const fasters = numberFormatters.format(count);
  return (
    <Touchable accessibilityRole="button" testID="fasting-now-button" onPress={() => open(circle)} style={styles.count}>
      <B2>
        {isTarvel
          ? t('45af0e4aeae9c96dece5209ba7ec8388', { defaultValue: '{{fasters}} Fasting Now', fasters })
          : t('131731e379424965a53ec3106610d5e5', { defaultValue: '{{fasters}} Active Now', fasters })}
      </B2>
      <Chevron color={AppColors.ovraBlue} size={12} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Margin.half, padding: Padding.half },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Margin.small,
    minHeight: 44,
    paddingHorizontal: Padding.small,
  },
});
