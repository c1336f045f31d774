/*
 * Shows the entries of the selected day, with the tiles and recent pills that add to it. The total
 * and the list both come from the history of the week around that day. The recents are state of
 * this component: they are read again after a quick add that is remembered, and the edit screen
 * receives the same reload function through its route.
 */
import { useScreenNavigation } from '@/common/navigation';
import { t } from '@/core/i18n';
import { getPillarWeekEndDate, getPillarWeekStartDate } from '@/core/pillars';
import type { FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import { type CodeDisplay, useProcedureHistory } from '@/health';
import { PillarDay } from '../entries/PillarDay';
import { convertProcedureToDisplayItem } from '../entries/pillarListItems';
import { allowedToEditDataEntry, calculateTodayMinutes, StartOrEnd } from '../entries/pillarRules';
import { addToRecentProcedures, getRecentProcedures } from '../recents/recentProcedures';
import { useRecents } from '../recents/useRecents';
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

/**
 * Defined outside the component, so that it is the same function at each render.
 */
const toItem = (procedure: FullProcedureFragment) => convertProcedureToDisplayItem(procedure, { includeImage: true });

/** The entries of one day, and the controls that add to them. */
export function DaySection({ minutesPillar, day, onChangeDay, shownWeek, firstTile }: Props) {
  const { pillar, quickAddSeconds, recentsKey, remembersQuickAdds, editRoute } = minutesPillar;
  const navigation = useScreenNavigation();
  const [recents, reloadRecents] = useRecents(() => getRecentProcedures(recentsKey));
  const entries = useMinutesEntries(minutesPillar);

  // The week of the selected day can differ from the week of the graph, which is paged on its own.
  const startDate = getPillarWeekStartDate(day);
  // The graph's query has `primary: true` at all times, so this one steps back when both weeks
  // start at the same time. The times are compared as numbers, because two `Date` objects are
  // unequal even if they hold the same moment.
  const history = useProcedureHistory({
    pillarType: pillar,
    startDate,
    endDate: getPillarWeekEndDate(day),
    // Of several views of one week, exactly one must be primary. The graph is, if it shows this week.
    primary: startDate.getTime() !== shownWeek.getTime(),
  });
  const disabled = !allowedToEditDataEntry(day);

  async function quickAdd(type: CodeDisplay) {
    // Not awaited, so that the recent pill doesn't have to wait for the entry to be saved.
    void entries.add(quickAddSeconds, type, day);
    if (!remembersQuickAdds) return;
    // Stored before the reload, which reads the stored list.
    await addToRecentProcedures(type, quickAddSeconds, recentsKey);
    await reloadRecents();
  }

  return (
    <PillarDay
      pillar={minutesPillar}
      day={day}
      onChangeDay={onChangeDay}
      trackingUnit={t('Minutes')}
      total={calculateTodayMinutes(history.data, StartOrEnd.End, day)}
      history={history}
      toItem={toItem}
      onEdit={(item) => navigation.push(...editRoute(item, reloadRecents))}
      onDelete={entries.remove}
    >
      <QuickAddGrid minutesPillar={minutesPillar} firstTile={firstTile} onAdd={quickAdd} disabled={disabled} />
      <RecentPills
        minutesPillar={minutesPillar}
        recents={recents}
        onPress={({ procedure, duration }) => entries.add(duration, procedure, day)}
        disabled={disabled}
      />
    </PillarDay>
  );
}
