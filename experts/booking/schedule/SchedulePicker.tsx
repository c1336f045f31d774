/*
 * Renders the step as a banner, a paginator for the days, a list of times and a footer. The hook
 * owns the shown day and loads the pages, while the parent owns the selected slot, so paging
 * through the days leaves the choice alone. If loading fails, a message with a retry button
 * replaces all but the footer.
 */
import { DialogFooter, FormStep, FormStepTitle } from '../../widget/dialog';
import { stepsLabel, useTranslation } from '../../widget/text';
import { makeStyles } from '../../widget/theme';
import { NoTimeSlot } from '../drawings';
import type { ExpertStepProps } from '../stepProps';
import { EmptyState } from './EmptyState';
import { Paginator } from './Paginator';
import { SelectionBanner } from './SelectionBanner';
import type { Slot } from './slotDays';
import { TimeSlotList } from './TimeSlotList';
import { useAvailableConversationSlots } from './useAvailableConversationSlots';

const testIds = { root: 'connect-widget-schedule-step', list: 'schedule-picker-time-slot-list' };

/**
 * A pressed time goes out through `onSelectSlot` and comes back as `selectedSlot`; nothing here
 * keeps a copy.
 */
type Props = ExpertStepProps & { selectedSlot?: Slot; onSelectSlot: (slot: Slot) => void };

/** The step in which the user picks the time of a scheduled conversation. */
export const SchedulePicker = Object.assign(
  ({ widgetState, selectedSlot, onSelectSlot, currentStep, steps, goToNextStep, goToStepAtIndex }: Props) => {
    const { t, formatDate } = useTranslation();
    const styles = useStyles();
    const { account, expertiseSourceData: expert } = widgetState;
    // The initial day counts only on mount. It brings a returning user to the day of the chosen
    // time, and a later choice doesn't move the paginator.
    const slots = useAvailableConversationSlots({
      account,
      expertIdFilter: expert.id,
      initialDay: selectedSlot?.startTime,
    });

    // The way to the first available day is offered only when there is no previous day. The search
    // starts at the shown day, so from a later one it could miss an earlier free day. The footer
    // depends on the choice alone, and works whatever day is shown.
    return (
      <FormStep testID={testIds.root}>
        <FormStepTitle>{t('pickTime', { defaultValue: 'Pick your time' })}</FormStepTitle>
        {slots.hasError ? (
          <SchedulePickerError onRetry={slots.onRetry} />
        ) : (
          <>
            <SelectionBanner expert={expert} selection={selectedSlot} />
            <Paginator
              style={styles.paginator}
              label={formatDate(slots.currentDay, 'EEEE P')}
              onPreviousPress={slots.onPreviousDay}
              onNextPress={slots.onNextDay}
              isPreviousDisabled={!slots.hasPreviousPage}
              isNextDisabled={!slots.hasNextPage}
            />
            <TimeSlotList
              testID={testIds.list}
              slots={slots.slotsForDay}
              selectedSlot={selectedSlot}
              onPressSlot={onSelectSlot}
              loading={slots.loading}
              goToFirstAvailableDay={slots.hasPreviousPage ? undefined : slots.onNextAvailableDay}
            />
          </>
        )}
        <DialogFooter
          steps={steps}
          currentStep={currentStep}
          onStepIndicatorPress={goToStepAtIndex}
          buttonTitle={stepsLabel(t, 'Next')}
          disabled={!selectedSlot}
          onButtonPress={goToNextStep}
        />
      </FormStep>
    );
  },
  { testIds },
);

const errorTestIds = { root: 'schedule-picker-error' };

/**
 * The hook reports no error while it fetches, so a press on Retry brings the paginator and the
 * list back at once, on the same day.
 */
const SchedulePickerError = Object.assign(
  ({ onRetry }: { onRetry: () => void }) => {
    const { t } = useTranslation();
    return (
      <EmptyState
        testID={errorTestIds.root}
        icon={NoTimeSlot}
        text={t('problemGettingSlots', { defaultValue: 'There was a problem getting available time slots.' })}
        action={{ text: t('retry', { defaultValue: 'Retry' }), onPress: onRetry }}
      />
    );
  },
  { testIds: errorTestIds },
);

const useStyles = makeStyles(({ palette }) => ({
  paginator: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: palette.divider },
}));
