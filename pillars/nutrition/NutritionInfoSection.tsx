/*
 * Shows the background of the nutrition pillar: an introduction with a link, the coaches and a
 * graph of the servings per day in one week. The week belongs to the parent. The arrows of the
 * graph only ask for another week through onChangeWeek, and the new week then comes back as a prop
 * and changes the query's range.
 */
import { addWeeks } from 'date-fns/addWeeks';
import { memo } from 'react';
import { CoachCategory } from '@/common/theme';
import { getPillarWeekEndDate } from '@/core/fasting';
import { t } from '@/core/i18n';
import { addUTMParams, openURL } from '@/core/links';
import { PillarTypes } from '@/graphql/coding';
import { PillarWeeklyHistory } from '../history/PillarWeeklyHistory';
import { ConnectSection } from '../sections/ConnectSection';
import { LearnMoreSection } from '../sections/LearnMoreSection';
import { PillarSection } from '../sections/PillarSection';
import { infoBlurb, learnMoreUrl, nutritionPillar } from './nutritionPillar';
import { useObservationHistory } from './observationHistory';

type Props = {
  itemsDate: Date;
  /** The first day of the week that the graph shows. */
  week: Date;
  onChangeWeek: (week: Date) => void;
  /**
   * Reports the date of the point chosen in the graph. The highlighted day comes back through
   * itemsDate.
   */
  newIndexSelected: (point: { date: Date }) => void;
  /** Whether no other view has loaded that week. */
  primary: boolean;
};

/**
 * Memo helps only while the parent passes the same dates and callbacks. Dates are compared by
 * identity, so a new Date for the same day renders the section again.
 */
export const NutritionInfoSection = memo(function NutritionInfoSection(props: Props) {
  const { itemsDate, week, onChangeWeek, newIndexSelected, primary } = props;
  // The end of the range is derived from the week's first day, so the two can't drift apart. The
  // graph counts as loading until the history is exhausted or a retry is offered, so a failure
  // also ends the loading state.
  const [result, isExhausted] = useObservationHistory({
    pillarType: PillarTypes.Nutrition,
    startDate: week,
    endDate: getPillarWeekEndDate(week),
    primary,
  });
  // The translated label is also passed to addUTMParams when the link opens, so that argument
  // varies with the user's language.
  const learnMore = t('learn-more-button', { defaultValue: 'Learn More' });
  return (
    <>
      <LearnMoreSection
        title={t('the-science-of-label', { defaultValue: 'The Science Of' })}
        subHeader={t('72eeb712df7c01666569ea3bf58a9bc4', { defaultValue: 'Healthy Plants' })}
        infoText={infoBlurb()}
        numberOfLines={3}
        learnMoreAction={() => openURL(addUTMParams(learnMoreUrl, learnMore))}
      />
      <ConnectSection
        testID="connectNutrition"
        subtitle={t('f744226482a609da323886d2c68a1b96', { defaultValue: 'Nutrition Coaches' })}
        category={CoachCategory.Nutrition}
        sourceScreen="Nutrition Pillar"
      />
      <PillarSection
        title={t('05a2d7b8b4b575abdd2a1cfb13015624', { defaultValue: 'Weekly Metrics' }).toLocaleUpperCase()}
        subtitle={t('b32c28c9e57ce527195eccfdc8418959', { defaultValue: 'Total Daily Servings' })}
      >
        <PillarWeeklyHistory
          pillarType={PillarTypes.Nutrition}
          result={result}
          loading={!isExhausted && !result.retry}
          targetGoal={nutritionPillar.target}
          selectedDate={itemsDate}
          newIndexSelected={newIndexSelected}
          onPrevPress={() => onChangeWeek(addWeeks(week, -1))}
          onNextPress={() => onChangeWeek(addWeeks(week, 1))}
        />
      </PillarSection>
    </>
  );
});
