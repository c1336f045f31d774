/*
 * Shows recent entries as pills, which add the same type and duration again with one press.
 */
import { useNumberFormatter } from '@/common/helpers';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { RecentsRow } from '../recents/RecentsRow';
import type { RecentProcedure } from '../recents/recentProcedures';
import { useCurrentTitles } from '../useCatalogue';
import type { MinutesPillar } from './minutesPillar';

type Props = {
  minutesPillar: MinutesPillar;
  recents: RecentProcedure[];
  onPress: (recent: RecentProcedure) => void;
  disabled: boolean;
};

export function RecentPills({ minutesPillar, recents, onPress, disabled }: Props) {
  const formatter = useNumberFormatter();
  const withCurrentTitle = useCurrentTitles(minutesPillar.catalogue);
  // Rounds to minutes before splitting, so that 3599 seconds become 1 hour and 0 minutes, not 0
  // hours and 60. For 5400 seconds the parts are 1 and 30; below an hour the first part is `false`
  // and is filtered out.
  function lengthOf(seconds: number) {
    const minutes = Math.round(seconds / 60);
    const hours = Math.floor(minutes / 60);
    const parts = [hours > 0 && formatter.formatShortHours(hours), formatter.formatShortMinutes(minutes % 60)];
    return parts.filter(Boolean).join(' ');
  }
  const pills = recents.map(({ duration, ...recent }) => {
    // The title is looked up again, and the new entry gets it too.
    const procedure = withCurrentTitle(recent.procedure);
    return {
      key: procedure.code,
      title: `${getInternationalizedTitleByType(procedure.display)} ${lengthOf(duration)}`,
      onPress: () => onPress({ procedure, duration }),
    };
  });
  return <RecentsRow title={minutesPillar.recentsTitle()} pills={pills} disabled={disabled} />;
}
