/*
 * Lays out one day of a pillar: the total against the target, the controls passed as children, the
 * day's entries, and a way to retry if loading failed. The week's entries are narrowed to the day
 * and turned into rows by itemsOfDay, then rows without a thumbnail are given a picture. The
 * caller holds the day and the total; this component only reports changes through its callbacks.
 * Rows are disabled when allowedToEditDataEntry refuses the day.
 */
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';
import { englishTitleOf } from '@/graphql/coding';
import type { FullObservationFragment, FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import type { Bitmap } from '@/platform/media/bitmap';
import { DayHeader } from './DayHeader';
import { PillarItemList } from './PillarItemList';
import { itemsOfDay, type PillarListItem } from './pillarListItems';
import { allowedToEditDataEntry } from './pillarRules';

type Props<Entry extends FullObservationFragment | FullProcedureFragment> = {
  pillar: {
    target: number;
    /** The images of entries, by the English title of their type. */
    images: Partial<Record<string, Bitmap>>;
  };
  day: Date;
  onChangeDay: (day: Date) => void;
  /** A translated word, such as "Minutes". */
  trackingUnit: string;
  /**
   * Comes from the caller and isn't summed from the history here, so it has to belong to the same
   * day.
   */
  total: number;
  /** The entries of the day's week. */
  history: { data: Entry[]; loading: boolean; retry?: () => void };
  /** Declare it outside the component, because all rows re-render when it changes. */
  toItem: (entry: Entry) => PillarListItem<Entry>;
  onEdit: (item: PillarListItem<Entry>) => void;
  onDelete: (entry: Entry) => void;
  /** The controls that add entries. They are shown between the day's total and its list. */
  children: ReactNode;
};

export function PillarDay<Entry extends FullObservationFragment | FullProcedureFragment>({
  pillar: { target, images },
  history: { data, loading, retry },
  day,
  toItem,
  children,
  ...props
}: Props<Entry>) {
  // A row with a thumbnail passes through unchanged. For the others, the lookup replaces any
  // imageId that toItem has set, even with undefined if the pillar has no image of that title.
  const items = useMemo(
    () =>
      itemsOfDay(data, day, toItem).map((item) =>
        item.thumbnailUrl
          ? item
          : { ...item, imageId: images[englishTitleOf({ code: item.code, display: item.displayName })] },
      ),
    [data, day, toItem, images],
  );
  // Stable callbacks let the list keep its memoised rows when the parent passes new functions on a
  // render.
  const edit = useStableCallback(props.onEdit);
  const remove = useStableCallback(({ object }: PillarListItem<Entry>) => props.onDelete(object));
  return (
    <View style={styles.day}>
      <DayHeader
        day={day}
        onChangeDay={props.onChangeDay}
        trackingUnit={props.trackingUnit}
        total={props.total}
        target={target}
        isLoaded={!loading && !retry}
      />
      {children}
      <PillarItemList
        data={items}
        onEdit={edit}
        onDelete={remove}
        loading={loading}
        disabled={!allowedToEditDataEntry(day)}
      />
      {retry && <LoadFailure isPart onRetry={retry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { borderBottomWidth: 1, borderBottomColor: AppColors.pillar.borderGray },
});
