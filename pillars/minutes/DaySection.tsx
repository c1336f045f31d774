import { isSameDay } from 'date-fns/isSameDay';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStableCallback } from '@/common/helpers';
import { useScreenNavigation } from '@/common/navigation';
import { LoadFailure } from '@/common/states';
import { AppColors } from '@/common/theme';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/fasting';
import { t } from '@/core/i18n';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { type CodeDisplay, useProcedureHistory } from '@/health';
import { convertProcedureToDisplayItem, PillarItemList, type PillarListItem } from '../entries/pillarListItems';
import {
  allowedToEditDataEntry,
  calculateTodayMinutes,
  procedureEdgeIsEmpty,
  StartOrEnd,
  sortProcedures,
} from '../entries/pillarRules';
import { addToRecentProcedures, getRecentProcedures } from '../recents/recentProcedures';
import { useRecents } from '../recents/useRecents';
import { DayHeader } from '../sections/DayHeader';
import type { QuickAddTile } from '../sections/QuickAddTiles';
import type { MinutesPillar } from './minutesPillar';
import { QuickAddGrid } from './QuickAddGrid';
import { RecentPills } from './RecentPills';
import { useMinutesEntries } from './useMinutesEntries';

type Props = {
  minutesPillar: MinutesPillar;
  day: Date;
  onChangeDay: (day: Date) => void;
  /** The first day of the week that the graph shows. */
  shownWeek: Date;
  firstTile?: QuickAddTile;
};

/** The entries of one day, and all that adds to them. */
export function DaySection({ minutesPillar, day, onChangeDay, shownWeek, firstTile }: Props) {
  const { pillar, target, images, quickAddSeconds, recentsKey, remembersQuickAdds, editRoute } = minutesPillar;
  const navigation = useScreenNavigation();
  const [recents, reloadRecents] = useRecents(() => getRecentProcedures(recentsKey));
  const entries = useMinutesEntries(minutesPillar);

  const startDate = getPillarWeekStartDate(day);
  const { data, loading, retry } = useProcedureHistory({
    pillarType: pillar,
    startDate,
    endDate: getPillarWeekEndDate(day),
    // The graph is primary for its own week.
    primary: startDate.getTime() !== shownWeek.getTime(),
  });
  const items = useMemo(() => itemsOf(data, day, images), [data, day, images]);
  const disabled = !allowedToEditDataEntry(day);

  async function quickAdd(type: CodeDisplay) {
    entries.add(quickAddSeconds, type, day);
    if (!remembersQuickAdds) return;
    await addToRecentProcedures(type, quickAddSeconds, recentsKey);
    await reloadRecents();
  }
  const edit = useStableCallback((item: PillarListItem<FullProcedureFragment>) =>
    navigation.push(...editRoute(item, reloadRecents)),
  );
  const remove = useStableCallback(({ object }: PillarListItem<FullProcedureFragment>) => void entries.remove(object));

  return (
    <View style={styles.section}>
      <DayHeader
        day={day}
        onChangeDay={onChangeDay}
        trackingUnit={t('f670ea66cfb0e90bd6090472ad692694', { defaultValue: 'Minutes' })}
        total={calculateTodayMinutes(data, StartOrEnd.End, day)}
        target={target}
        isLoaded={!loading && !retry}
      />
      <QuickAddGrid minutesPillar={minutesPillar} firstTile={firstTile} onAdd={quickAdd} disabled={disabled} />
      {recents.length > 0 && (
        <RecentPills
          title={minutesPillar.recentsTitle()}
          recents={recents}
          onPress={({ procedure, duration }) => entries.add(duration, procedure, day)}
          disabled={disabled}
        />
      )}
      <PillarItemList data={items} onEdit={edit} onDelete={remove} loading={loading} disabled={disabled} />
      {retry && <LoadFailure isPart onRetry={retry} />}
    </View>
  );
}

/** An entry over midnight is listed on the day on which it starts. */
const itemsOf = (procedures: FullProcedureFragment[], day: Date, images: MinutesPillar['images']) =>
  procedures
    .filter((procedure) => !procedureEdgeIsEmpty(procedure))
    .filter(({ performedPeriod }) => isSameDay(new Date(performedPeriod?.start ?? ''), day))
    .map((procedure) => {
      const item = convertProcedureToDisplayItem(procedure, { includeImage: true });
      return item.thumbnailUrl ? item : { ...item, imageId: images[item.displayName] };
    })
    .sort((a, b) => sortProcedures(a, b));

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderBottomColor: AppColors.pillar.borderGray },
});
