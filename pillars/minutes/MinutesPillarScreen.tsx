/*
 * Lays out a pillar that is counted in minutes, with the selected day at the top and the graph of
 * a week at the bottom. `useShownDay` keeps the day and the week apart, so the graph can be paged
 * while the day stays. The day section receives the week just to decide which of the two queries
 * is primary.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { useShownDay } from '../entries/useShownDay';
import type { PillarParams } from '../routes';
import { AboutPillar } from '../sections/AboutPillar';
import type { QuickAddTile } from '../sections/QuickAddTiles';
import { DaySection } from './DaySection';
import type { MinutesPillar } from './minutesPillar';
import { WeekSection } from './WeekSection';

type Props = Pick<ScreenProps<PillarParams>, 'route'> & {
  minutesPillar: MinutesPillar;
  /** Shown before the tiles of the types. */
  firstTile?: QuickAddTile;
  /** Shown below the day's entries. */
  children?: ReactNode;
  testID?: string;
};

export function MinutesPillarScreen({ minutesPillar, firstTile, children, route, testID }: Props) {
  // `showDay` takes a date from the day section, `selectDay` a pressed point of the graph.
  const { day, week, scrollView, showDay, selectDay, showWeek } = useShownDay(route.params?.referenceDate);
  return (
    <ScrollView ref={scrollView} testID={testID} style={styles.screen}>
      <DaySection
        minutesPillar={minutesPillar}
        day={day}
        onChangeDay={showDay}
        shownWeek={week}
        firstTile={firstTile}
      />
      {children}
      <AboutPillar info={minutesPillar} />
      <WeekSection
        minutesPillar={minutesPillar}
        week={week}
        onChangeWeek={showWeek}
        selectedDay={day}
        onSelectDay={selectDay}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: AppColors.white } });
