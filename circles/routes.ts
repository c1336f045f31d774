/*
 * Defines the names of the circle screens, the parameters each one takes, and functions that pair
 * the two into a tuple for navigation. `as const` keeps the literal name and the tuple's shape, so
 * the type checker can match the parameters to the screen. The table near the end gathers these
 * pairs and merges them into React Navigation's global list, which is what makes navigation calls
 * type-checked across the app. A new screen therefore needs an entry in that table besides its
 * name and parameters.
 */
import type { MultipleSelectField } from '@/common/fields/fieldTypes';
import type { NoParams } from '@/common/navigation';
import type { CirclePurpose } from '@/graphql/schemaTypes.generated';
import type { AboutCircleQuery } from './about/aboutCircle.generated';
import type { CircleDetailTabs } from './circleDetailTabs';
import type { FastDuration, ForumSettingValues } from './model/forumSettings';
import type { RestrictionValues } from './model/restrictions';

export const dashboardRouteName = 'circles/dashboard';
/**
 * A screen without parameters gets a tuple that holds nothing but the name.
 */
export const circlesDashboardRoute = () => [dashboardRouteName] as const;

export const circleDetailsRouteName = 'social/CircleDetails';
/**
 * Only the id is required, so a link that knows nothing else about the circle can still open the
 * screen.
 */
export type CircleDetailsParams = {
  circleId: string;
  circleName?: string;
  /** The tab to show first. */
  circleDetailTab?: CircleDetailTabs;
  circlePurpose?: CirclePurpose;
  disableCircleMembersTab?: boolean;
};
export const circleDetailsRoute = (params: CircleDetailsParams) => [circleDetailsRouteName, params] as const;

export const circleAboutRouteName = 'circles/circle/about';
/**
 * The About screen takes either the id and name of an existing circle or a preview. Declaring
 * `circlePreview` as undefined here keeps a caller from passing both, and lets a test of that
 * property tell the two types apart.
 */
export type CircleAboutParams = { circleId: string; circleName: string; circlePreview?: undefined };
/** A circle that is still being created, as `AboutCircle` would return it. */
export type CirclePreview = NonNullable<AboutCircleQuery['circle']>;
/**
 * The counterpart of `CircleAboutParams`: a circle that is still being created has no id to pass,
 * so its data travels in the parameters.
 */
export type CirclePreviewParams = { circlePreview: CirclePreview; circleId?: undefined; circleName?: undefined };
export const circlesAboutRoute = (params: CircleAboutParams | CirclePreviewParams) =>
  [circleAboutRouteName, params] as const;

export const circleSubscriptionOptionRouteName = 'circles/createCircleSubscriptionOption';
/**
 * Many screens here hand their result back through a callback in the parameters. Functions can't
 * be serialized, so such a route can't be restored from saved navigation state or opened from a
 * link.
 */
export type CreateCircleParams = { onCircleCreated?: (circle: { id: string; name: string }) => void };
export const createCircleSubscriptionOptionRoute = (params: CreateCircleParams) =>
  [circleSubscriptionOptionRouteName, params] as const;

export const createOrEditCircleRouteName = 'circles/createOrEdit';
/** Without a `circleId` the screen creates a circle. */
export type CreateOrEditCircleParams = CreateCircleParams & {
  circleId?: string;
  /**
   * Receives the id, so the opener can tell which circle is gone without having to remember it.
   */
  onDeleteCircle?: (circleId: string) => void;
  /** The owner's payments account. The circle that is created charges a fee. */
  stripeConnectAccountId?: string;
};
export const createOrEditCircleRoute = (params: CreateOrEditCircleParams) =>
  [createOrEditCircleRouteName, params] as const;

export const circleAdminsRouteName = 'circles/circleAdmins';
/**
 * The screen itself doesn't send anything: it collects an address and awaits the callback, whose
 * result tells it whether the invitation went out.
 */
export type CircleAdminsParams = {
  /** Sends the invitation. Resolves with false after a failure, which the user has already been alerted to. */
  onSavePressed: (email: string) => Promise<boolean>;
  hasSubscription: boolean;
  hasRestrictions: boolean;
};
export const circleAdminsRoute = (params: CircleAdminsParams) => [circleAdminsRouteName, params] as const;

export const circleAdminsSuccessRouteName = 'circles/circleAdmins/success';
export const circleAdminsSuccessRoute = () => [circleAdminsSuccessRouteName] as const;

/** Explains that admins can be invited once the circle exists. */
export const prepublishedCircleAdminsRouteName = 'circles/prepublished/circleAdmins';
export const prepublishedCircleAdminsRoute = () => [prepublishedCircleAdminsRouteName] as const;

export const circleDescriptionRouteName = 'circles/circleDescription/circleDescriptionScreen';
/**
 * `description` is the text to start from, and the edited text comes back through `onSave`.
 */
export type CircleDescriptionParams = { description?: string; onSave: (description: string) => void };
export const circleDescriptionRoute = (params: CircleDescriptionParams) =>
  [circleDescriptionRouteName, params] as const;

export const circleSubscriptionFeeRouteName = 'circles/circleSubscriptionFee/circleSubscriptionFeeScreen';
/**
 * The amount is in cents in both directions, so a fee of 4.99 is passed as 499. An undefined
 * amount means that no fee has been set yet.
 */
export type CircleSubscriptionFeeParams = { subscriptionFeeCents?: number; onSave: (cents: number) => void };
export const circleSubscriptionFeeRoute = (params: CircleSubscriptionFeeParams) =>
  [circleSubscriptionFeeRouteName, params] as const;

export const circleConditionsRouteName = 'circles/subscriptionCircleTerms';
/** `includeOnboardingButton` adds a button that accepts the terms and continues to the payments provider. */
export type CircleConditionsParams = { includeOnboardingButton: boolean };
export const circleConditionsRoute = (params: CircleConditionsParams) => [circleConditionsRouteName, params] as const;

export const onboardWithStripeRouteName = 'circles/onboardWithStripe';
/**
 * The address sits in an object with a `uri`, the shape that React Native components commonly take
 * as their `source`.
 */
export type OnboardWithStripeParams = {
  source: { uri: string };
  /** How many screens to close when the user returns from the payments provider. */
  popScreenCount: number;
};
export const onboardWithStripeRoute = (params: OnboardWithStripeParams) =>
  [onboardWithStripeRouteName, params] as const;

/**
 * The parameters of a screen that edits one value. Its header shows `actionTitle`, and a clear button if there is a
 * value.
 */
export type CircleInputParams<Value> = {
  actionTitle: string;
  /** The title of the header's clear button. */
  headerRightTitle?: string;
  /**
   * Null and undefined both mean that there is no value yet.
   */
  currentValue?: Value | null;
  onSavePressed: (value: Value) => void;
  /**
   * Clearing has a callback of its own because `onSavePressed` must be given a value. The range
   * requirements use it to send an action without one.
   */
  onDeletePressed?: () => void;
};

export const circleSettingsRouteName = 'circles/createOrEdit/circleSettings';
/**
 * `initState` is where the form starts, and `setState` hands the chosen values back to the opener.
 */
export type CircleSettingsParams = { initState: ForumSettingValues; setState: (values: ForumSettingValues) => void };
export const circleSettingsRoute = (params: CircleSettingsParams) => [circleSettingsRouteName, params] as const;

export const circleSettingsRangeRouteName = 'circles/createOrEdit/circleSettings/rangeInput';
/**
 * Shares its parameters with the other screens that edit one value. Only the type of the value
 * differs.
 */
export const circleSettingsRangeRoute = (params: CircleInputParams<FastDuration>) =>
  [circleSettingsRangeRouteName, params] as const;

export const circleSettingsTextRouteName = 'circles/createOrEdit/circleSettings/textInput';
export const circleSettingsTextRoute = (params: CircleInputParams<string>) =>
  [circleSettingsTextRouteName, params] as const;

/**
 * This constant holds a route name. `restrictedCircleConditionsRoute`, which differs only in its
 * first letter, is the function that builds the tuple.
 */
export const RestrictedCircleConditionsRoute = 'restrictedCircleConditions';
export type RestrictedCircleConditionsParams = {
  currentValues: RestrictionValues;
  /** Tells the user that requirements can't be changed later. */
  showWarningMessage: boolean;
  /**
   * Receives all the requirements together, not just the changed ones. One that the user has
   * cleared arrives as undefined.
   */
  onSave: (values: RestrictionValues) => void;
};
export const restrictedCircleConditionsRoute = (params: RestrictedCircleConditionsParams) =>
  [RestrictedCircleConditionsRoute, params] as const;

/**
 * The age and weight editors have no tuple functions of their own here. `conditionConfigs.ts`
 * builds those tuples, because it also adds the question.
 */
export const RestrictedCircleConditionsAgeRangeRoute = 'restrictedCircleConditionsAgeRange';
export const RestrictedCircleConditionsWeightRangeRoute = 'restrictedCircleConditionsWeighRange';
/** The requirements whose options come from the server. */
export const restrictedListRouteNames = {
  DiagnosedConditions: 'restrictedCircleConditionsDiagnosedConditions',
  Race: 'restrictedCircleConditionsRace',
  ExercisePattern: 'restrictedCircleConditionsExercise',
  Occupation: 'restrictedCircleConditionsOccupation',
  DietaryPattern: 'restrictedCircleConditionsDietaryPattern',
  PrimaryHealthConcern: 'restrictedCircleConditionsPrimaryHealthConcerns',
  FamilyConditions: 'restrictedCircleConditionsFamilyConditions',
} as const;
/**
 * Leaves out the options, because they are loaded from the server after the screen opens. The rest
 * of the field is filled in by `listConfig`.
 */
export type RestrictedListParams = { field: Omit<MultipleSelectField, 'options'> };

/**
 * Adds the question to the shared editor parameters. The two types below use `NonNullable` because
 * an editor saves a real range, while removing one goes through `onDeletePressed`.
 */
type ConditionRangeParams<Value> = CircleInputParams<Value> & { question: string };
export type AgeRangeParams = ConditionRangeParams<NonNullable<RestrictionValues['AgeRange']>>;
export type WeightRangeParams = ConditionRangeParams<NonNullable<RestrictionValues['WeightRange']>>;

export const circleListRouteName = 'circles/list';
/** "public" and "featured" are the same list under two titles. */
export type CircleListType = 'public' | 'featured' | 'user' | 'recommended';
/**
 * The type of the list also decides the header's title, through `listTitles` in `routeMaps.ts`.
 */
export type CircleListParams = {
  circleListType: CircleListType;
  /** The screen was opened to search. */
  autoFocus?: boolean;
  referrer?: string;
};
export const circlesListRoute = (params: CircleListParams) => [circleListRouteName, params] as const;

/**
 * Has no tuple function here. Its single parameter is declared directly in `CircleRoutes`.
 */
export const subscribeToCircleRouteName = 'circle/CheckoutSubscriptionCircle';

export const circleCoachingRouteName = 'social/CircleCoaching';
/**
 * Names just the parts of a circle that are needed here. A larger circle object from a query fits
 * too, as long as it contains these properties. The picture may be missing or null.
 */
export type CircleCoachingParams = {
  circle: {
    owner: { userId: string; profile?: { picture?: string | null } | null };
    tovrikConfig: { account: string; expertId: string };
  };
  onUnmount?: () => void;
};
export const circleCoachingRoute = (params: CircleCoachingParams) => [circleCoachingRouteName, params] as const;

export const challengesRouteName = 'challenges/ChallengesScreen';
export const challengesScreenRoute = () => [challengesRouteName] as const;

export const organizationProgressRouteName = 'tiles/OrganizationProgress';
export type OrganizationProgressParams = { accountId?: string };
/**
 * Without an account id the parameters become an empty object, so the route doesn't carry an
 * `accountId` key that is set to undefined.
 */
export const organizationProgressScreenRoute = (params: OrganizationProgressParams) =>
  [organizationProgressRouteName, params.accountId ? params : {}] as const;

/**
 * The computed keys work because each name is a constant with a literal type. The mapped type at
 * the end gives every name in `restrictedListRouteNames` the same parameters, so a name added
 * there is covered without a new line here.
 */
type CircleRoutes = {
  [dashboardRouteName]: NoParams;
  [circleDetailsRouteName]: CircleDetailsParams;
  [circleAboutRouteName]: CircleAboutParams | CirclePreviewParams;
  [circleSubscriptionOptionRouteName]: CreateCircleParams;
  [createOrEditCircleRouteName]: CreateOrEditCircleParams;
  [circleAdminsRouteName]: CircleAdminsParams;
  [circleAdminsSuccessRouteName]: NoParams;
  [prepublishedCircleAdminsRouteName]: NoParams;
  [circleDescriptionRouteName]: CircleDescriptionParams;
  [circleSubscriptionFeeRouteName]: CircleSubscriptionFeeParams;
  [circleConditionsRouteName]: CircleConditionsParams;
  [onboardWithStripeRouteName]: OnboardWithStripeParams;
  [circleSettingsRouteName]: CircleSettingsParams;
  [circleSettingsRangeRouteName]: CircleInputParams<FastDuration>;
  [circleSettingsTextRouteName]: CircleInputParams<string>;
  [RestrictedCircleConditionsRoute]: RestrictedCircleConditionsParams;
  [RestrictedCircleConditionsAgeRangeRoute]: AgeRangeParams;
  [RestrictedCircleConditionsWeightRangeRoute]: WeightRangeParams;
  [circleListRouteName]: CircleListParams;
  [subscribeToCircleRouteName]: { circleId: string };
  [circleCoachingRouteName]: CircleCoachingParams;
  [challengesRouteName]: NoParams;
  [organizationProgressRouteName]: OrganizationProgressParams;
} & { [Name in (typeof restrictedListRouteNames)[keyof typeof restrictedListRouteNames]]: RestrictedListParams };

/**
 * Interfaces with the same name merge, so this adds the circle routes to whatever other modules
 * declare for React Navigation. It has to stay an interface, since a type alias can't merge. The
 * module's imports and exports are what allow `declare global` here.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends CircleRoutes {}
  }
}
