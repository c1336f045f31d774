import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/common/navigation';
import { AppColors } from '@/common/theme';
import { t } from '@/core/i18n';
import { addUTMParams, openURL } from '@/core/links';
import type { PillarParams } from '../routes';
import { ConnectSection } from '../sections/ConnectSection';
import { LearnMoreSection } from '../sections/LearnMoreSection';
import type { QuickAddTile } from '../sections/QuickAddTiles';
import { SyncSection } from '../sections/SyncSection';
import { useShownDay } from '../sections/useShownDay';
import { DaySection } from './DaySection';
import type { MinutesPillar } from './minutesPillar';
import { WeekSection } from './WeekSection';

type Props = Pick<ScreenProps<PillarParams>, 'route'> & {
  minutesPillar: MinutesPillar;
  /** Shown before those of the types. */
  firstTile?: QuickAddTile;
  /** Shown below the day's entries. */
  children?: ReactNode;
  testID?: string;
};

export function MinutesPillarScreen({ minutesPillar, firstTile, children, route, testID }: Props) {
  const { day, week, scrollView, showDay, selectDay, showWeek } = useShownDay(route.params?.referenceDate);
  const { learnMore, connect, sync } = minutesPillar;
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
      <LearnMoreSection
        title={t('the-science-of-label', { defaultValue: 'The Science Of' })}
        subHeader={learnMore.subHeader()}
        infoText={learnMore.text()}
        numberOfLines={3}
        learnMoreAction={() =>
          openURL(addUTMParams(learnMore.url, t('learn-more-button', { defaultValue: 'Learn More' })))
        }
      />
      <ConnectSection {...connect} subtitle={connect.subtitle()} />
      {sync && <SyncSection subtitle={sync.subtitle()} detailText={sync.text()} />}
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
