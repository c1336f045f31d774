import type {
  AllPageInfoFragment,
  CommonInitializationFragment,
  InitialGroupSessionDataFragment,
  SimpleOpenExpertFragment,
} from '../../widget.expert.generated';

export const ConversationType = {
  callNow: 'call-now',
  scheduleCall: 'schedule-call',
  videoNow: 'video-now',
  scheduleVideo: 'schedule-video',
  groupCall: 'group-call',
} as const;
export type ConversationType = (typeof ConversationType)[keyof typeof ConversationType];

/** Amounts are in cents. */
export type ExpertPricing = {
  costPerMinute: number | null;
  /** Present only if a coupon applies. */
  discount?: {
    discountedCostPerMinute: number | null;
    discountedMinutes: number | null;
    description: string | null;
  } | null;
  /** The key under which a card is taken for this expert. */
  stripePublishableKey?: string | null;
};

export type Expert = SimpleOpenExpertFragment & { pricing: ExpertPricing | null };

export type GroupSession = InitialGroupSessionDataFragment;
export type GroupSessionPricing = NonNullable<GroupSession['pricing']>;
export type GroupSessionPage = { pageInfo: AllPageInfoFragment; edges: { node: GroupSession }[] };

type ServiceCategory = NonNullable<CommonInitializationFragment['skills']>[number];
type ServiceSkill = NonNullable<ServiceCategory['skills']>[number];
export type Skill = ServiceSkill & { selected: boolean };
export type SkillCategory = Omit<ServiceCategory, 'skills'> & { skills: Skill[] };

export type PreCallStep = NonNullable<CommonInitializationFragment['preCallSteps']>[number];

export type WidgetOptions = {
  tag: string | null;
  expertIdFilter: string | null;
  groupSessionIdFilter: string | null;
  directory: string | null;
  termsOfServiceText?: string | null;
  termsOfServiceLink?: string | null;
};

export type WidgetFeatures = { connectSkillFiltering: boolean };

export type ExpertLists = {
  /** Experts who can talk now. */
  availableSources: Expert[];
  /** Experts who can only be scheduled. */
  availableLaterSources: Expert[];
};

/** What the host may set, and change later. */
export type WidgetProps = {
  screenPopParams?: string;
  nameInputValue?: string;
  emailInputValue?: string;
  phoneInputValue?: string;
  moneyBackGuarantee?: boolean;
  coupon?: string;
};

export type ContactDetails = {
  nameInputValue: string;
  emailInputValue: string;
  /** In international form; absent if the user typed no valid number. */
  phoneInputValue?: string;
};

/** What the reducer keeps. */
export type StoredState = ExpertLists &
  ContactDetails & {
    account: string;
    conversationTypes: ConversationType[];
    selectedConversationType: ConversationType;
    selectedExpertId: string | null;
    /** The selected expert as of the search before the last. The last one may not have found them. */
    lastKnownExpert: Expert | null;
    groupSession: GroupSession | null;
    groupSessions: GroupSessionPage | null;
    features: WidgetFeatures;
    options: WidgetOptions;
    /** What the user has entered, which the host can't change any more. */
    enteredContact: Partial<ContactDetails>;
    moneyBackGuarantee: boolean;
    skillCategories: SkillCategory[];
    preCallSteps: PreCallStep[];
    coupon?: string;
    /** A registration was sent, so the free places of the loaded sessions are out of date. */
    isOutdated: boolean;
    screenPopParams?: string;
  };

export type WidgetState = StoredState & {
  /** The selected expert, with the latest prices. */
  expertiseSourceData: Expert | null;
};

export type InitializationData = ExpertLists & {
  /** The expert whom the widget offers first. */
  targetSource?: Expert | null;
  groupSession: GroupSession | null;
  groupSessions: GroupSessionPage | null;
  skillCategories: SkillCategory[];
  preCallSteps: PreCallStep[];
  features: WidgetFeatures;
  options: WidgetOptions;
  error: false;
};
