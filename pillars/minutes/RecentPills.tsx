import { StyleSheet, View } from 'react-native';
import { useNumberFormatter } from '@/common/helpers';
import { HorizontalScroller } from '@/common/lists';
import { H5, ZQSpacing } from '@/common/theme';
import { getInternationalizedTitleByType } from '@/graphql/coding';
import type { RecentProcedure } from '../sections/recentProcedures';
import { SelectablePill } from '../sections/SelectablePill';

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
  return (
    <View style={styles.section}>
      <H5 role="heading" style={styles.title}>
        {title}
      </H5>
      <HorizontalScroller contentContainerStyle={styles.pills}>
        {recents.map((recent, index) => (
          <SelectablePill
            key={recent.procedure.code}
            testID={`ZQRecentPill${index}`}
            title={`${getInternationalizedTitleByType(recent.procedure.display)} ${lengthOf(recent.duration)}`}
            isSelected
            disabled={disabled}
            onPress={() => onPress(recent)}
          />
        ))}
      </HorizontalScroller>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginVertical: ZQSpacing.s },
  title: { paddingHorizontal: ZQSpacing.l },
  pills: { gap: ZQSpacing.s, paddingHorizontal: ZQSpacing.l, paddingVertical: ZQSpacing.s },
});
