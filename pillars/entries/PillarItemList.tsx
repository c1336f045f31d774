/*
 * Renders a day's entries as rows that can be swiped or tapped, with a spinner below them while
 * more are loading. The list binds each item to the caller's callbacks, and the row formats it and
 * holds back edits while the entry is still being saved.
 */
import { useMemo } from 'react';
import { useNumberFormatter } from '@/common/helpers';
import { DividedList, ListItemBasic, SwipeableRow } from '@/common/lists';
import { Spinner } from '@/common/loading';
import { t } from '@/core/i18n';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { isOptimistic } from '@/graphql/writes';
import { PillarItemImage } from './PillarItemImage';
import type { PillarEntry, PillarListItem } from './pillarListItems';

type ListProps<Entry extends PillarEntry> = {
  data: PillarListItem<Entry>[];
  onEdit: (item: PillarListItem<Entry>) => void;
  onDelete: (item: PillarListItem<Entry>) => void;
  loading?: boolean;
  disabled?: boolean;
};

/** Pass it memoised props, because all rows re-render when one of them changes. */
export function PillarItemList<Entry extends PillarEntry>({
  data,
  onEdit,
  onDelete,
  loading = false,
  disabled = false,
}: ListProps<Entry>) {
  // Reusing the same elements lets React skip the rows when only loading changes, which is why
  // loading isn't a dependency. The entry's id is the key, so ids must be unique within data; the
  // index serves only the test id.
  const rows = useMemo(
    () =>
      data.map((item, index) => (
        <PillarItemRow
          key={item.object.id}
          item={item}
          index={index}
          disabled={disabled}
          onEdit={() => onEdit(item)}
          onDelete={() => onDelete(item)}
        />
      )),
    [data, onEdit, onDelete, disabled],
  );
  return (
    <>
      <DividedList>{rows}</DividedList>
      {loading && <Spinner testID="item-list-loader" />}
    </>
  );
}

type RowProps = {
  item: PillarListItem;
  index: number;
  disabled: boolean;
  onEdit: () => void;
  onDelete: () => void;
};

/**
 * Title, amount and picture come from the item alone, so servings, minutes and hours share this
 * row.
 */
function PillarItemRow({ item, index, disabled, onEdit, onDelete }: RowProps) {
  const formatter = useNumberFormatter();
  const title = getInternationalizedTitleByType(item.displayName);
  // An optimistic entry is one that the app shows before the server has confirmed it. Its picture
  // gives way to a spinner.
  const isSaving = isOptimistic(item.object);
  // Used for both the tap and the swipe action, so neither opens the editor for an entry that is
  // still being saved.
  const edit = () => {
    if (!isSaving) onEdit();
  };
  return (
    <SwipeableRow onEdit={edit} onDelete={onDelete} disabled={disabled}>
      <ListItemBasic
        title={title}
        subTitle={`${formatter.format(item.quantity)} ${item.unit}`}
        onPress={edit}
        disabled={disabled}
        testID={`item-list-item-${index}`}
        accessibilityLabel={`${title} ${item.quantity} ${item.unit}`}
        accessibilityHint={t('Tap to edit')}
        rightElement={
          <PillarItemImage
            imageUrl={item.thumbnailUrl}
            imageId={item.imageId}
            mediumImage={item.mediumImage}
            loading={isSaving}
          />
        }
      />
    </SwipeableRow>
  );
}
