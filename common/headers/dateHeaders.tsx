/*
 * Builds the titles of two paging headers, one for a single day and one for a range of days, and
 * decides how far the user can page. Going back is possible without limit, while the next button
 * is disabled for today and for a range that hasn't ended. The layout and the buttons are left to
 * `PagingHeader`.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { useDateFormatter } from '@/common/helpers/formatters';
import { useToday } from '@/common/helpers/useToday';
import { t } from '@/core/i18n';
import { PillarTypes } from '@/graphql/coding';
import { excludeEndDate, rangeTitle } from './dateTitles';
import { PagingHeader, type PagingProps } from './PagingHeader';

interface DailyProps extends Pick<PagingProps, 'onPrevPress' | 'onNextPress'> {
  currentDate: Date;
  /** A translated word, such as "Minutes". */
  trackingUnit: string;
}

export function DailyItemsHeader({ currentDate, trackingUnit, ...paging }: DailyProps) {
  const formatter = useDateFormatter();
  const isToday = isSameDay(currentDate, useToday());
  // The unit arrives already translated, so it is compared with translated words. An untranslated
  // "Leaderboard" would match just where the translation is the same.
  const isLeaderboard = trackingUnit === t('Leaderboard');

  function title() {
    if (!isToday)
      return isLeaderboard
        ? formatter.longWeekdayShortMonthNumericDay(currentDate)
        : formatter.longWeekdayLongMonthNumericDay(currentDate);
    return trackingUnit === t('Fasting')
      ? t('Today')
      : t('5ecc94e509be2378a101b78e5138d8ac', { defaultValue: "Today's {{trackingUnit}}", trackingUnit });
  }

  return (
    <PagingHeader
      {...paging}
      title={title()}
      prevEnabled
      nextEnabled={!isToday}
      titleTestId="DailyItemsTitle"
      prevButtonTestId="DailyItemsHeaderPrev"
      nextButtonTestId="DailyItemsHeaderNext"
    />
  );
}

interface RangeProps extends PagingProps {
  startDate: Date;
  exclusiveEndDate: Date;
  pillarType?: PillarTypes;
}

export function TitleDateHeader({ startDate, exclusiveEndDate, pillarType, ...paging }: RangeProps) {
  const formatter = useDateFormatter();
  const today = useToday();
  // The title shows the last day that belongs to the range, but the next button needs the
  // exclusive end. For a week of 4 to 10 May that is 11 May at midnight: the button stays disabled
  // throughout 10 May and works as soon as 11 May has begun.
  const range = { start: startDate, end: excludeEndDate(exclusiveEndDate), today };
  return (
    <PagingHeader
      {...paging}
      title={rangeTitle({ ...range, isFasting: pillarType === PillarTypes.Fasting }, formatter)}
      prevEnabled
      nextEnabled={exclusiveEndDate.getTime() < Date.now()}
      titleTestId="title-date-header"
    />
  );
}
