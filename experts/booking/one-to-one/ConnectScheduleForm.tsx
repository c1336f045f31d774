/*
 * Leads the user through the steps of booking one expert and keeps what they enter on the way. The
 * list of steps is worked out on each render from the latest widget state, so it can change while
 * experts are loading. The chosen time and the card token are held here and passed to the last
 * step, whose status screen makes the booking. If that fails, the screen calls `retryAt`, which
 * loads the experts again and returns to a suitable step. The later steps get the expert as last
 * shown with a price, not as last loaded.
 */
import { useState } from 'react';
import { showAlert } from '@/platform/views/dialogs';
import { experimentIds, useABVariant } from '../../widget/analytics';
import { ConnectFormSteps, ErrorStep, nameOfStep, useConnectForm, useDialogControls } from '../../widget/dialog';
import { useExpertiseSources } from '../../widget/init';
import { ConversationType, type Expert, isWidgetStateWithExpertiseSource } from '../../widget/state';
import { useTranslation } from '../../widget/text';
import { isScheduled } from '../charge';
import { ContactInformation } from '../contact/ContactInformation';
import { ExpertPicker } from '../expert-picker/ExpertPicker';
import { ConnectFormPayment } from '../payment/ConnectFormPayment';
import { PreCallSteps } from '../pre-call/PreCallSteps';
import { QuestionEntry } from '../questions/QuestionEntry';
import { QuestionPicker } from '../questions/QuestionPicker';
import { SchedulePicker } from '../schedule/SchedulePicker';
import type { Slot } from '../schedule/slotDays';
import { CallStatus } from '../status/CallStatus';
import { ScheduleStatus } from '../status/ScheduleStatus';
import { ScheduleVideoStatus } from '../status/ScheduleVideoStatus';
import { VideoStatus } from '../status/VideoStatus';
import type { BookingProps, ConsentProps } from '../stepProps';
import { bookingSteps } from '../steps';

type Props = BookingProps &
  ConsentProps & {
    /** Topics to choose from in the first step. */
    questions?: string[];
    skipInitialQuestion?: boolean;
  };

/**
 * The last step picks its screen by conversation type. A group call shares the screen of an
 * immediate call.
 */
const statusScreens = {
  [ConversationType.callNow]: CallStatus,
  [ConversationType.groupCall]: CallStatus,
  [ConversationType.videoNow]: VideoStatus,
  [ConversationType.scheduleCall]: ScheduleStatus,
  [ConversationType.scheduleVideo]: ScheduleVideoStatus,
};

/** What the user has entered to book one expert. It is kept when they go back, and gone once they choose another. */
type Entries = { expertId: string | null; slot?: Slot; stripeToken?: string };

/**
 * The expert with the price that the user has seen. The last steps show none: if it changes by then, the service has to
 * refuse the booking.
 */
function useExpertAsSeen(expert: Expert | null, isPriceShown: boolean) {
  // Setting state while rendering makes React render again at once, before the screen is updated.
  // The reference is compared, so this settles after one extra render. If 200 was shown and 900
  // arrives on a step without a price, 200 is still returned.
  const [seen, setSeen] = useState(expert);
  if (isPriceShown && seen !== expert) setSeen(expert);
  return isPriceShown ? expert : seen;
}

/**
 * Joins the amounts into one string to compare them. A missing amount and null both become empty,
 * so they count as equal: 150 alone gives "150,,", and a rise to 300 gives "300,,".
 */
const amountsOf = ({ costPerMinute, noShowFee, pricing }: Expert) =>
  [costPerMinute, noShowFee, pricing?.discount?.discountedCostPerMinute].join();

/** The wizard in which a user books a call or video with one expert. */
export default function ConnectScheduleForm({
  widgetState: latestState,
  dispatch,
  consentType,
  questions = [],
  skipInitialQuestion,
}: Props) {
  const { t } = useTranslation();
  const expertiseSources = useExpertiseSources({ widgetState: latestState, dispatch });
  const asksFreely = useABVariant(experimentIds.customerQuestionContext) === '1';
  // Fixed on the first render, so the date of an immediate booking stays the same from step to
  // step.
  const [openedAt] = useState(() => new Date().toISOString());
  const { selectedExpertId: expertId, selectedConversationType: type } = latestState;
  const [entries, setEntries] = useState<Entries>({ expertId });
  // Entries of another expert are ignored in the very render in which the choice changes. An
  // effect that cleared them would run later and leave one render with the wrong time or token.
  const { slot, stripeToken }: Entries = entries.expertId === expertId ? entries : { expertId };
  // Keeps the other entry, while a key given as undefined clears its own: `enter({ slot: undefined
  // })` drops the time but not the token.
  const enter = (entry: Omit<Entries, 'expertId'>) => setEntries({ expertId, slot, stripeToken, ...entry });
  // A slot counts only for a scheduled type. If the user picks a time, goes back and chooses to
  // talk now, the opening time is used.
  const startTime = (isScheduled(type) && slot?.startTime) || openedAt;
  const steps = bookingSteps(latestState, {
    skipInitialQuestion,
    hasTopics: questions.length > 0 && !asksFreely,
    isLoadingExperts: expertiseSources.loading,
  });
  const { error, setError, wizardState } = useConnectForm(steps);
  const { currentStep, goToStep, goToPrevStep } = wizardState;
  const step = steps[currentStep];
  const isPriceShown = step !== ConnectFormSteps.PreCallSteps && step !== ConnectFormSteps.ScheduleStatus;
  const expert = useExpertAsSeen(latestState.expertiseSourceData, isPriceShown);
  // The screens get the expert as seen, whereas the steps above follow the latest state.
  const widgetState = { ...latestState, expertiseSourceData: expert };
  const clearError = () => setError(undefined);
  // While an error is shown, Back only removes it, and the step that failed appears again.
  const goBack = error === undefined ? goToPrevStep : clearError;
  // From the last step, which books, there is no way back but "Retry".
  useDialogControls(false, currentStep > 0 && step !== ConnectFormSteps.ScheduleStatus ? goBack : undefined);

  async function retryAt(failedStep: ConnectFormSteps) {
    const experts = await expertiseSources.refetch();
    // Without a result the user stays where they are, as there is nothing to compare or offer.
    if (!experts) return;
    // The time may be taken by now.
    if (failedStep === ConnectFormSteps.SchedulePicker) enter({ slot: undefined });
    const { availableSources, availableLaterSources } = experts;
    // An expert who is only available later can still be booked for a set time, but not for a call
    // right now.
    const offered = isScheduled(type) ? [...availableSources, ...availableLaterSources] : availableSources;
    const reloaded = offered.find(({ id }) => id === expertId);
    // Compares with the expert as the user saw them. The latest state may already hold the new
    // price, and the change would go unnoticed.
    if (reloaded && expert && amountsOf(reloaded) !== amountsOf(expert))
      showAlert(
        t('priceChanged', { defaultValue: 'The price has changed' }),
        t('checkPrice', { defaultValue: 'Please check it before you book.' }),
      );
    // An expert who is no longer offered can't be booked, so the user chooses again.
    goToStep(reloaded ? failedStep : ConnectFormSteps.ExpertSelection);
  }

  const wizard = { ...wizardState, dispatch };

  if (error !== undefined) return <ErrorStep onRetry={clearError} />;
  if (step === ConnectFormSteps.QuestionPicker) return <QuestionPicker {...wizardState} questions={questions} />;
  if (step === ConnectFormSteps.QuestionEntry) return <QuestionEntry {...wizardState} questions={questions} />;
  if (step === ConnectFormSteps.ExpertSelection)
    return <ExpertPicker {...wizard} widgetState={widgetState} expertiseSources={expertiseSources} />;
  // The steps above can come before an expert is chosen. The ones below need one, and without it
  // the code falls through to the unknown step.
  if (isWidgetStateWithExpertiseSource(widgetState))
    switch (step) {
      case ConnectFormSteps.SchedulePicker:
        return (
          <SchedulePicker
            {...wizard}
            widgetState={widgetState}
            selectedSlot={slot}
            onSelectSlot={(selected) => enter({ slot: selected })}
          />
        );
      case ConnectFormSteps.ContactInformation:
        return <ContactInformation {...wizard} widgetState={widgetState} consentType={consentType} />;
      case ConnectFormSteps.Payment:
        return (
          <ConnectFormPayment
            widgetState={widgetState}
            wizardState={wizardState}
            consentType={consentType}
            scheduledDate={startTime}
            onTokenCreated={(token) => enter({ stripeToken: token })}
            handleError={setError}
          />
        );
      case ConnectFormSteps.PreCallSteps:
        return <PreCallSteps {...wizard} widgetState={widgetState} />;
      case ConnectFormSteps.ScheduleStatus: {
        const Status = statusScreens[type];
        // The screen gets the token and the time only as far as they belong to this expert, and
        // `retryAt` for the way back.
        return <Status {...{ widgetState, dispatch, retryAt, stripeToken }} date={startTime} />;
      }
    }
  return <UnknownStep step={step} message={t('unknownStep', { defaultValue: 'Unknown form step' })} />;
}

function UnknownStep({ step, message }: { step: ConnectFormSteps | undefined; message: string }) {
  // Created once, so that further renders pass on the same error and not a new one each time.
  const [failure] = useState(() => new Error(`Error navigating to step ${nameOfStep(step) ?? 'Unknown'}`));
  // Nothing can be retried here: the user goes back or closes the dialog.
  return <ErrorStep errorMessage={message} detailError={failure} onRetry={() => {}} />;
}
