/*
 * Lists one day's nutrition entries out of the observations that a history query has loaded.
 * Observations are filtered to the day, converted to list items and sorted, then passed to the
 * shared list. If the result offers a retry, a failure message appears below the list, so entries
 * that did load stay visible.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { useMemo } from 'react';
import { LoadFailure } from '@/common/states';
import type { FullObservationFragment } from '@/graphql/mainApiFragments.generated';
import {
  convertObservationToItem,
  PillarItemList,
  type PillarListItem,
  sortObservations,
} from '../entries/pillarListItems';
import { observationEdgeIsEmpty } from '../entries/pillarRules';
import { imgWithName } from './nutritionPillar';
import type { ObservationHistoryResult } from './observationHistory';

type ServingsItem = PillarListItem<FullObservationFragment>;

type Props = {
  result: ObservationHistoryResult;
  itemsDate: Date;
  /** These must not change, because every row renders again when one does. */
  onDelete: (item: ServingsItem) => void;
  onEditItem: (item: ServingsItem) => void;
  disabled: boolean;
};

export function NutritionDayList({ result, itemsDate, onDelete, onEditItem, disabled }: Props) {
  const { data, loading, retry } = result;
  // Keeps the same array until the data or the day changes, so other renders don't filter and sort
  // again.
  const items = useMemo(() => itemsOf(data, itemsDate), [data, itemsDate]);
  return (
    <>
      <PillarItemList data={items} onEdit={onEditItem} onDelete={onDelete} loading={loading} disabled={disabled} />
      {retry && <LoadFailure isPart onRetry={retry} />}
    </>
  );
}

/**
 * The filters and the map create new arrays, so the in-place sort at the end leaves the query's
 * data untouched.
 */
const itemsOf = (observations: FullObservationFragment[], day: Date) =>
  observations
    .filter((observation) => !observationEdgeIsEmpty(observation))
    .filter(({ effectiveDateTime }) => isSameDay(new Date(effectiveDateTime ?? ''), day))
    .map((observation) => {
      const item = convertObservationToItem(observation);
      // An item's own thumbnail wins. Only without one is an image looked up by the display name,
      // and a name that isn't in the table gives no image.
      return item.thumbnailUrl ? item : { ...item, imageId: imgWithName[item.displayName] };
    })
    .sort(sortObservations);
