import type { WidgetAction } from './actions';
import { twilioPhoneNormalizer } from './phoneNumber';
import { keepSelection } from './skills';
import {
  ConversationType,
  type Expert,
  type InitializationData,
  type WidgetFeatures,
  type WidgetOptions,
  type WidgetProps,
  type WidgetState,
} from './types';

export const defaultConversationTypes = (): ConversationType[] => [
  ConversationType.callNow,
  ConversationType.videoNow,
  ConversationType.scheduleCall,
  ConversationType.scheduleVideo,
];

export const getDefaultFeatures = (): WidgetFeatures => ({ connectSkillFiltering: false });

export const getDefaultOptions = (): WidgetOptions => ({
  tag: null,
  expertIdFilter: null,
  groupSessionIdFilter: null,
  directory: null,
});

type InitialProps = WidgetProps & { account: string; conversationTypes?: ConversationType[] };

export function getInitialState({ account, conversationTypes, ...props }: InitialProps): WidgetState {
  const types = conversationTypes?.length ? conversationTypes : defaultConversationTypes();
  return {
    account,
    conversationTypes: types,
    selectedConversationType: types[0] ?? ConversationType.callNow,
    expertiseSourceData: null,
    availableSources: [],
    availableLaterSources: [],
    groupSession: null,
    groupSessions: null,
    features: getDefaultFeatures(),
    options: getDefaultOptions(),
    skillCategories: [],
    preCallSteps: [],
    ...props,
    nameInputValue: props.nameInputValue ?? '',
    emailInputValue: props.emailInputValue ?? '',
    phoneInputValue: props.phoneInputValue ?? '',
    moneyBackGuarantee: props.moneyBackGuarantee ?? false,
  };
}

export const isWidgetStateWithExpertiseSource = (
  state: WidgetState,
): state is WidgetState & { expertiseSourceData: Expert } => Boolean(state.expertiseSourceData);

function initialized(state: WidgetState, data: InitializationData): WidgetState {
  const categories = data.skillCategories.filter(({ skills }) => skills.length > 0);
  const { availableSources, availableLaterSources, groupSession, groupSessions, options, preCallSteps } = data;
  return {
    ...state,
    availableSources,
    availableLaterSources,
    groupSession,
    groupSessions,
    options,
    preCallSteps,
    expertiseSourceData: data.targetSource ?? null,
    features: {
      ...data.features,
      connectSkillFiltering: data.features.connectSkillFiltering && categories.length > 0,
    },
    skillCategories: keepSelection(categories, state.skillCategories),
  };
}

/** The host's contact details may be empty or arrive late, so they never erase what the user has typed. */
const withHostProps = (state: WidgetState, props: WidgetProps): WidgetState => ({
  ...state,
  ...props,
  moneyBackGuarantee: 'moneyBackGuarantee' in props ? Boolean(props.moneyBackGuarantee) : state.moneyBackGuarantee,
  nameInputValue: props.nameInputValue || state.nameInputValue,
  emailInputValue: props.emailInputValue || state.emailInputValue,
  phoneInputValue: props.phoneInputValue || state.phoneInputValue,
});

function withoutUsedCoupon(state: WidgetState, forGroupSession: boolean): WidgetState {
  const price = forGroupSession
    ? state.groupSession?.pricing?.totalCost
    : state.expertiseSourceData?.pricing?.costPerMinute;
  return price ? { ...state, coupon: undefined } : state;
}

export function stateReducer(state: WidgetState, action: WidgetAction): WidgetState {
  switch (action.type) {
    case 'WidgetInitializationDataLoaded':
      return initialized(state, action.data);
    case 'ExpertiseSourcesLoaded': {
      const { availableSources, availableLaterSources } = action.data;
      return { ...state, availableSources, availableLaterSources };
    }
    case 'SetStripeTokenId':
      return { ...state, stripeToken: action.data };
    case 'SetPhoneInputValue':
      return { ...state, phoneInputValue: twilioPhoneNormalizer(action.data) };
    case 'SetNameInputValue':
      return { ...state, nameInputValue: action.data };
    case 'SetEmailInputValue':
      return { ...state, emailInputValue: action.data };
    case 'SetSelectedExpert': {
      const { expert, conversationType } = action.data;
      return { ...state, expertiseSourceData: expert, selectedConversationType: conversationType };
    }
    case 'SetGroupCallConversationType':
      return {
        ...state,
        conversationTypes: [ConversationType.groupCall],
        selectedConversationType: ConversationType.groupCall,
      };
    case 'SetSelectedFilters':
      return { ...state, skillCategories: action.data };
    case 'SetWidgetProps':
      return withHostProps(state, action.data);
    case 'ResetCoupon':
      return withoutUsedCoupon(state, action.data.forGroupSession);
  }
}
