/*
 * Decides what the step shows from the widget state and the progress of the experts query: an
 * error with a retry, the list, a skeleton or a message that nobody matches. The experts come from
 * the widget state, while `expertiseSources` supplies only `error`, `loading` and `refetch`. A
 * choice in the list is dispatched to that state before the step advances, and the filters
 * dispatch to it as well.
 */
import { Text } from 'react-native';
import { DialogContent, DialogFooter, ErrorStep, FormStep, FormStepTitle } from '../../widget/dialog';
import type { useExpertiseSources } from '../../widget/init';
import { setSelectedExpert } from '../../widget/state';
import { stepsLabel, useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import type { StepProps } from '../stepProps';
import { ExpertList, ExpertListSkeleton } from './ExpertList';
import { FiltersPopover } from './FiltersPopover';

/**
 * `noExpertsContent` marks the finished but empty result, which keeps it distinct from the
 * skeleton shown during loading.
 */
const testIds = {
  root: 'connect-widget-select-expert-step',
  noExpertsContent: 'select-expert-no-expert-placeholder',
};

type Props = StepProps & { expertiseSources: ReturnType<typeof useExpertiseSources> };

/** The step in which the user chooses an expert, and whether to talk now or later. */
export const ExpertPicker = Object.assign(
  ({ widgetState, dispatch, expertiseSources, currentStep, steps, goToNextStep, goToStepAtIndex }: Props) => {
    const { t } = useTranslation();
    const styles = useStyles();
    const { availableSources, availableLaterSources, features, skillCategories } = widgetState;
    // Experts who are available now come before those available later. The two lists must not
    // share an expert, because ExpertList uses the ids as keys.
    const experts = [...availableSources, ...availableLaterSources];
    // An error takes precedence over experts that are still in the state, so a failed search does
    // not leave an outdated list on the screen.
    if (expertiseSources.error) return <ErrorStep onRetry={expertiseSources.refetch} />;
    // Experts come before `loading` in the choice below: as long as the state holds some, they
    // stay visible during a new search, and the skeleton appears only when there is nobody to
    // show.
    return (
      <FormStep testID={testIds.root}>
        <FormStepTitle>{t('ourExperts', { defaultValue: 'Our Experts' })}</FormStepTitle>
        {features.connectSkillFiltering && <FiltersPopover skillCategories={skillCategories} dispatch={dispatch} />}
        {experts.length > 0 ? (
          <ExpertList
            experts={experts}
            onExpertSelected={(expert, type) => dispatch(setSelectedExpert(expert, type))}
            goToNextStep={goToNextStep}
          />
        ) : expertiseSources.loading ? (
          <ExpertListSkeleton items={3} />
        ) : (
          <DialogContent testID={testIds.noExpertsContent}>
            <Text role="status" accessibilityLiveRegion="polite" style={styles.nobody}>
              {t('noMatchingExperts', {
                defaultValue:
                  "We're sorry, we did not find any experts matching your critera. Please adjust your filter selections to try again.",
              })}
            </Text>
          </DialogContent>
        )}
        <DialogFooter
          hidden
          steps={steps}
          currentStep={currentStep}
          onStepIndicatorPress={goToStepAtIndex}
          buttonTitle={stepsLabel(t, 'Next')}
          onButtonPress={goToNextStep}
        />
      </FormStep>
    );
  },
  { testIds },
);

const useStyles = makeStyles(({ palette, typography }) => ({
  nobody: { ...typography.body, color: palette.black.main },
}));
