/*
 * Holds the widget's state transitions as pure functions: `stateReducer` picks the case, and the
 * helpers above it build the new state without changing the old one. The selected expert is stored
 * as an id and looked up by `selectedExpert`, first in the two current lists and then in
 * `lastKnownExpert`, so a newer price wins over the remembered copy. Contact details come from the
 * host and from the user, and `enteredContact` records which ones the user has changed. Discounts
 * last only as long as the coupon, so a search result that arrives without one is stripped of
 * them.
 */
import type { WidgetAction } from './actions';
import { twilioPhoneNormalizer } from './phoneNumber';
import { keepSelection } from './skills';
import {
  type ContactDetails,
  ConversationType,
  type Expert,
  type ExpertLists,
  type GroupSession,
  type InitializationData,
  type StoredState,
  type WidgetFeatures,
  type WidgetOptions,
  type WidgetProps,
  type WidgetState,
} from './types';

/**
 * The order matters, because `getInitialState` selects the first entry. Each call returns a new
 * array, so no two states share one.
 */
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

/**
 * The contact fields and the guarantee come after the spread, because a host may pass them as
 * undefined and that would overwrite an earlier default. An empty `conversationTypes` is treated
 * like a missing one.
 */
export function getInitialState({ account, conversationTypes, ...props }: InitialProps): StoredState {
  const types = conversationTypes?.length ? conversationTypes : defaultConversationTypes();
  return {
    account,
    conversationTypes: types,
    selectedConversationType: types[0] ?? ConversationType.callNow,
    selectedExpertId: null,
    lastKnownExpert: null,
    availableSources: [],
    availableLaterSources: [],
    groupSession: null,
    groupSessions: null,
    features: getDefaultFeatures(),
    options: getDefaultOptions(),
    skillCategories: [],
    preCallSteps: [],
    isOutdated: false,
    enteredContact: {},
    ...props,
    nameInputValue: props.nameInputValue ?? '',
    emailInputValue: props.emailInputValue ?? '',
    phoneInputValue: props.phoneInputValue ?? '',
    moneyBackGuarantee: props.moneyBackGuarantee ?? false,
  };
}

/** An expert whom the last search didn't find stays selected, because the user may be in the middle of a booking. */
export const selectedExpert = (state: StoredState) =>
  [...state.availableSources, ...state.availableLaterSources, state.lastKnownExpert].find(
    (expert) => expert?.id === state.selectedExpertId,
  ) ?? null;

/**
 * Narrows the type as well, so callers can read the expert's fields after the check without
 * handling null.
 */
export const isWidgetStateWithExpertiseSource = (
  state: WidgetState,
): state is WidgetState & { expertiseSourceData: Expert } => Boolean(state.expertiseSourceData);

/**
 * `selectedExpert` must read the old state here. If b was in the old lists and is missing from the
 * new ones, this keeps b's last data, and if b was already missing, it passes the remembered copy
 * on.
 */
const withExperts = (state: StoredState, { availableSources, availableLaterSources }: ExpertLists): StoredState => ({
  ...state,
  availableSources,
  availableLaterSources,
  lastKnownExpert: selectedExpert(state),
});

function initialized(state: StoredState, data: InitializationData): StoredState {
  // Categories without skills offer nothing to filter by. If none remain, filtering is switched
  // off below even if the service has enabled it.
  const categories = data.skillCategories.filter(({ skills }) => skills.length > 0);
  const { groupSession, groupSessions, options, preCallSteps } = data;
  return {
    ...withExperts(state, data),
    groupSession,
    groupSessions,
    options,
    preCallSteps,
    selectedExpertId: data.targetSource?.id ?? null,
    isOutdated: false,
    features: {
      ...data.features,
      connectSkillFiltering: data.features.connectSkillFiltering && categories.length > 0,
    },
    skillCategories: keepSelection(categories, state.skillCategories),
  };
}

/** A value that the user has only confirmed still follows the host's. */
const withContact = (state: StoredState, field: keyof ContactDetails, value: string | undefined): StoredState =>
  state[field] === value
    ? state
    : { ...state, [field]: value, enteredContact: { ...state.enteredContact, [field]: value } };

/** The host's contact details may be empty or arrive late, so they never replace what the user has entered. */
const withHostProps = (state: StoredState, props: WidgetProps): StoredState => ({
  ...state,
  ...props,
  moneyBackGuarantee: 'moneyBackGuarantee' in props ? Boolean(props.moneyBackGuarantee) : state.moneyBackGuarantee,
  nameInputValue: props.nameInputValue || state.nameInputValue,
  emailInputValue: props.emailInputValue || state.emailInputValue,
  phoneInputValue: props.phoneInputValue || state.phoneInputValue,
  ...state.enteredContact,
});

/**
 * Only the discount is cleared and the regular price stays. An offer whose pricing is null keeps
 * it null.
 */
const atFullPrice = <Priced extends Pick<Expert, 'pricing'> | Pick<GroupSession, 'pricing'>>(
  offer: Priced,
): Priced => ({
  ...offer,
  pricing: offer.pricing && { ...offer.pricing, discount: null },
});

/**
 * Covers each place in the state that holds a price. Leaving out `lastKnownExpert` would let a
 * discount return as soon as a search doesn't find the selected expert.
 */
function withoutDiscounts(state: StoredState): StoredState {
  const { groupSessions } = state;
  return {
    ...state,
    availableSources: state.availableSources.map(atFullPrice),
    availableLaterSources: state.availableLaterSources.map(atFullPrice),
    lastKnownExpert: state.lastKnownExpert && atFullPrice(state.lastKnownExpert),
    groupSession: state.groupSession && atFullPrice(state.groupSession),
    groupSessions: groupSessions && {
      ...groupSessions,
      edges: groupSessions.edges.map(({ node }) => ({ node: atFullPrice(node) })),
    },
  };
}

export function stateReducer(state: StoredState, action: WidgetAction): StoredState {
  switch (action.type) {
    case 'WidgetInitializationDataLoaded':
      return initialized(state, action.data);
    case 'ExpertiseSourcesLoaded': {
      // The lists are merged before any discounts are removed, so the remembered expert is covered
      // too.
      const loaded = withExperts(state, action.data);
      // The search may have started before the coupon was used up.
      return state.coupon ? loaded : withoutDiscounts(loaded);
    }
    case 'SetPhoneInputValue':
      // The number is normalised before it is compared, so '(202) 555-0143' leaves the state
      // untouched if '+12025550143' is already stored. An invalid number is stored as undefined.
      return withContact(state, 'phoneInputValue', twilioPhoneNormalizer(action.data));
    case 'SetNameInputValue':
      return withContact(state, 'nameInputValue', action.data);
    case 'SetEmailInputValue':
      return withContact(state, 'emailInputValue', action.data);
    case 'SetSelectedExpert': {
      const { id, conversationType } = action.data;
      return { ...state, selectedExpertId: id, selectedConversationType: conversationType };
    }
    case 'SetGroupCallConversationType':
      // Replaces all other kinds, so a group call is the only one left to choose.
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
      // With the coupon gone, later searches lose their discounts as well. 'DropDiscounts' keeps
      // the coupon, so there the next search's discounts stay.
      return { ...withoutDiscounts(state), coupon: undefined };
    case 'DropDiscounts':
      return withoutDiscounts(state);
    case 'SetOutdated':
      // Stays set until the next initialisation has loaded, which clears it.
      return { ...state, isOutdated: true };
  }
}
