import { ConnectFormSteps } from '../widget/dialog';
import { countSelectedSkills, type WidgetState } from '../widget/state';
import { chargeOfCall, isScheduled, needsCard } from './charge';

type Options = {
  skipInitialQuestion?: boolean;
  /** Lets the user choose a topic instead of typing a question. */
  hasTopics: boolean;
  isLoadingExperts: boolean;
};

/**
 * The steps of a one-to-one booking. The list can change with each change of the state. Without the payment step, the
 * contact step asks for the consent.
 */
export function bookingSteps(state: WidgetState, options: Options): ConnectFormSteps[] {
  const { skipInitialQuestion, hasTopics, isLoadingExperts } = options;
  const { availableSources, availableLaterSources, conversationTypes, skillCategories } = state;
  const { expertiseSourceData: expert, selectedConversationType: type } = state;
  const hasChoice =
    availableSources.length + availableLaterSources.length !== 1 ||
    conversationTypes.length > 1 ||
    countSelectedSkills(skillCategories) > 0;
  const steps: [step: ConnectFormSteps, isNeeded: boolean][] = [
    [hasTopics ? ConnectFormSteps.QuestionPicker : ConnectFormSteps.QuestionEntry, !skipInitialQuestion],
    [ConnectFormSteps.ExpertSelection, hasChoice || isLoadingExperts],
    [ConnectFormSteps.SchedulePicker, isScheduled(type)],
    [ConnectFormSteps.ContactInformation, true],
    [ConnectFormSteps.Payment, expert !== null && needsCard(chargeOfCall(expert, type))],
    [ConnectFormSteps.PreCallSteps, state.preCallSteps.length > 0],
    [ConnectFormSteps.ScheduleStatus, true],
  ];
  return steps.flatMap(([step, isNeeded]) => (isNeeded ? step : []));
}
