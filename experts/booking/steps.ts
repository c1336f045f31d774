import { ConnectFormSteps } from '../widget/dialog';
import { ConversationType, countSelectedSkills, type WidgetState } from '../widget/state';

export const isScheduled = (type: ConversationType) =>
  type === ConversationType.scheduleCall || type === ConversationType.scheduleVideo;

type Cents = number | null | undefined;

/** Whether a booking can cost anything. Only scheduled ones have a fee for those who stay away. */
export const isCharged = (type: ConversationType, costPerMinute: Cents, noShowFee: Cents) =>
  Boolean(costPerMinute || (noShowFee && isScheduled(type)));

/**
 * Whether the booking needs a card, and so a payment step. Without that step, the contact step asks for the consent.
 */
export function needsPayment({ expertiseSourceData: expert, selectedConversationType }: WidgetState) {
  if (!expert?.pricing?.stripePublishableKey) return false;
  return isCharged(selectedConversationType, expert.pricing.costPerMinute, expert.noShowFee);
}

type Options = {
  skipInitialQuestion?: boolean;
  /** Lets the user choose a topic instead of typing a question. */
  hasTopics: boolean;
  isLoadingExperts: boolean;
  /** Keeps the step in which the user has chosen an expert. Removing it would shift the indexes of the later steps. */
  hasChosenExpert: boolean;
};

/** The steps of a one-to-one booking. The list can change with each change of the state. */
export function bookingSteps(state: WidgetState, options: Options): ConnectFormSteps[] {
  const { skipInitialQuestion, hasTopics, isLoadingExperts, hasChosenExpert } = options;
  const { availableSources, availableLaterSources, conversationTypes, skillCategories } = state;
  const hasChoice =
    availableSources.length + availableLaterSources.length > 1 ||
    conversationTypes.length > 1 ||
    countSelectedSkills(skillCategories) > 0;
  const isNow = state.expertiseSourceData?.available && !isScheduled(state.selectedConversationType);
  const steps: [step: ConnectFormSteps, isNeeded: boolean][] = [
    [hasTopics ? ConnectFormSteps.QuestionPicker : ConnectFormSteps.QuestionEntry, !skipInitialQuestion],
    [ConnectFormSteps.ExpertSelection, hasChoice || isLoadingExperts || hasChosenExpert],
    [ConnectFormSteps.SchedulePicker, !isNow],
    [ConnectFormSteps.ContactInformation, true],
    [ConnectFormSteps.Payment, needsPayment(state)],
    [ConnectFormSteps.PreCallSteps, state.preCallSteps.length > 0],
    [ConnectFormSteps.ScheduleStatus, true],
  ];
  return steps.flatMap(([step, isNeeded]) => (isNeeded ? step : []));
}
