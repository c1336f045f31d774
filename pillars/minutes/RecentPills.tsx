import { useNumberFormatter } from '@/common/helpers';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import { RecentsRow } from '../recents/RecentsRow';
import type { RecentProcedure } from '../recents/recentProcedures';

type Props = {
  title: string;
  recents: RecentProcedure[];
  onPress: (recent: RecentProcedure) => void;
  disabled: boolean;
};

export function RecentPills({ title, recents, onPress, disabled }: Props) {
  const formatter = useNumberFormatter();
  function lengthOf(seconds: number) {
    const minutes = Math.round(seconds / 60);
    const hours = Math.floor(minutes / 60);
    const parts = [hours > 0 && formatter.formatShortHours(hours), formatter.formatShortMinutes(minutes % 60)];
    return parts.filter(Boolean).join(' ');
  }
  const pills = recents.map((recent) => ({
    key: recent.procedure.code,
    title: `${getInternationalizedTitleByType(recent.procedure.display)} ${lengthOf(recent.duration)}`,
    onPress: () => onPress(recent),
  }));
  return <RecentsRow title={title} pills={pills} disabled={disabled} />;
}
