/*
 * Renders the tabs that choose a leaderboard's sort order, and the panel below them that suits the
 * chosen one. The two components don't know each other: the parent holds the sort, passes it to
 * both and updates it when the tabs report a change. Daily and weekly panels contain a header for
 * paging through dates, while the average and total panels are empty. A sort without a tab selects
 * nothing and gets no panel.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isCompactScreen } from '@/common/helpers/screen';
import { AppColors, Margin, shadow } from '@/common/theme';
import { t } from '@/core/i18n';
import { SegmentedControl } from '@/platform/views/segmentedControl';
import { DailyItemsHeader, TitleDateHeader } from './dateHeaders';
import { SortType } from './sortType';

/**
 * The position in this list links a segment to its sort, in both directions, so reordering the
 * entries moves the tabs without further changes. The labels are translated once, when the module
 * loads.
 */
const tabs = [
  { sort: SortType.Daily, label: t('daily-control-tab-header', { defaultValue: 'Daily' }) },
  { sort: SortType.Weekly, label: t('weekly-control-tab-header', { defaultValue: 'Weekly' }) },
  { sort: SortType.Average, label: t('average-control-tab-header', { defaultValue: '30 Day Avg' }) },
  { sort: SortType.Total, label: t('all-time-control-tab', { defaultValue: 'All Time' }) },
];

/**
 * A function, so that the width of the screen is checked at each render. The tabs and the panel
 * both use it and thus stay aligned.
 */
const sideMargins = () => ({ marginHorizontal: isCompactScreen() ? Margin.medium : Margin.standard });

type TabsProps = {
  selectedSortsOption: SortType;
  handleSelectedSortsOptionChange: (sort: SortType) => void;
};

/**
 * The control works with indexes and the parent with sorts. Weekly becomes index 1, and a press on
 * index 3 reports `Total`. A sort that isn't in the list, such as `Fast`, becomes -1, which
 * selects no tab.
 */
export const CircleHeaderTabs = ({ selectedSortsOption, handleSelectedSortsOptionChange }: TabsProps) => (
  <SegmentedControl
    testID="circle-header-tab"
    labels={tabs.map(({ label }) => label)}
    selectedIndex={tabs.findIndex(({ sort }) => sort === selectedSortsOption)}
    onChange={(index) => tabs[index] && handleSelectedSortsOptionChange(tabs[index].sort)}
    color={AppColors.ovraBlue}
    // Larger, the German and French labels would break within words on a narrow screen.
    fontSize={isCompactScreen() ? 12 : 14}
    style={{ ...styles.tabs, ...sideMargins() }}
  />
);

type HeaderProps = {
  selectedTabOption: SortType;
  itemsDate: Date;
  onPreviousDayPress: () => void;
  onNextDayPress: () => void;
  startDate: Date;
  /** The first day after the week. */
  endDate: Date;
  onPrevWeekPress: () => void;
  onNextWeekPress: () => void;
};

/**
 * `itemsDate` and the day handlers matter just for the daily sort, the start, the end and the week
 * handlers just for the weekly one. The daily unit has to be the translated "Leaderboard", because
 * `DailyItemsHeader` compares it with that word to choose its date format.
 */
export function CircleDailyHeader(props: HeaderProps) {
  switch (props.selectedTabOption) {
    case SortType.Daily:
      return (
        <Panel testID="circle-daily-header">
          <DailyItemsHeader
            currentDate={props.itemsDate}
            trackingUnit={t('Leaderboard')}
            onPrevPress={props.onPreviousDayPress}
            onNextPress={props.onNextDayPress}
          />
        </Panel>
      );
    case SortType.Weekly:
      return (
        <Panel testID="circle-weekly-container">
          <TitleDateHeader
            startDate={props.startDate}
            exclusiveEndDate={props.endDate}
            onPrevPress={props.onPrevWeekPress}
            onNextPress={props.onNextWeekPress}
            prevButtonTestId="prev-week-button"
            nextButtonTestId="next-week-button"
          />
        </Panel>
      );
    case SortType.Average:
      return <Panel testID="circle-average-container" />;
    case SortType.Total:
      return <Panel testID="circle-total-container" />;
    default:
      return null;
  }
}

const Panel = ({ testID, children }: { testID: string; children?: ReactNode }) => (
  <View testID={testID} style={[styles.panel, sideMargins()]}>
    <View style={styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  tabs: { marginBottom: Margin.standard },
  panel: {
    ...shadow(2, AppColors.boxShadow, 1, 3),
    alignItems: 'center',
    backgroundColor: AppColors.white,
    borderBottomWidth: 1,
    borderBottomColor: AppColors.backgroundLightGray,
  },
  content: { width: '90%' },
});
