/*
 * Names the pillar routes and types their params. Each route function returns a `[name, params]`
 * tuple, and `as const` keeps the name as a literal type, so the params can be checked against it.
 * `PillarRoutes` maps the same names to their param types and is merged into React Navigation's
 * global `RootParamList`. A new route therefore needs a name, a function and an entry in that
 * type.
 */
import type { NoParams } from '@/common/navigation';
import type { FullObservationFragment, FullProcedureFragment } from '@/graphql/mainApiFragments.generated';
import type { PillarEntry, PillarListItem } from './entries/pillarListItems';

/** The day to show; today when absent. */
export type PillarParams = { referenceDate?: Date };

export const fastingPillarRouteName = 'pillars/FastingPillar';
/**
 * `fastingPillarRoute()` gives `['pillars/FastingPillar', {}]`, where the missing `referenceDate`
 * stands for today.
 */
export const fastingPillarRoute = (params: PillarParams = {}) => [fastingPillarRouteName, params] as const;

export const sleepPillarRouteName = 'pillars/SleepPillar';
export const sleepPillarRoute = (params: PillarParams = {}) => [sleepPillarRouteName, params] as const;

export const nutritionPillarRouteName = 'pillars/NutritionPillar';
export const nutritionPillarRoute = (params: PillarParams = {}) => [nutritionPillarRouteName, params] as const;

export const mindfulPillarRouteName = 'pillars/MindfulPillar';
export const mindfulPillarRoute = (params: PillarParams = {}) => [mindfulPillarRouteName, params] as const;

export const activityPillarRouteName = 'pillars/ActivityPillar';
export const activityPillarRoute = (params: PillarParams = {}) => [activityPillarRouteName, params] as const;

/**
 * `Entry` decides which kind of stored entry the selected item holds.
 */
type EditEntryParams<Entry extends PillarEntry> = {
  selectedItem: PillarListItem<Entry>;
  /** Called after the entry was saved, and after the user has cancelled. */
  onFinishCallback?: () => void;
  /** The screen sets it for its header. */
  save?: () => void;
};

/**
 * Activity and mindfulness entries are both procedures, so their edit screens share these params,
 * while nutrition entries are observations.
 */
export type EditMinutesParams = EditEntryParams<FullProcedureFragment>;
export type EditNutritionParams = EditEntryParams<FullObservationFragment>;

export const editActivityRouteName = 'pillars/ActivityPillar/edit';
/**
 * `save` is left out here, because the edit screen adds it to the params itself.
 */
export const editActivityRoute = (selectedItem: PillarListItem<FullProcedureFragment>, onFinishCallback?: () => void) =>
  [editActivityRouteName, { selectedItem, onFinishCallback }] as const;

export const editMindfulRouteName = 'pillars/MindfulPillar/edit';
export const editMindfulRoute = (selectedItem: PillarListItem<FullProcedureFragment>, onFinishCallback?: () => void) =>
  [editMindfulRouteName, { selectedItem, onFinishCallback }] as const;

export const editNutritionRouteName = 'pillars/NutritionPillar/edit';
export const editNutritionRoute = (
  selectedItem: PillarListItem<FullObservationFragment>,
  onFinishCallback?: () => void,
) => [editNutritionRouteName, { selectedItem, onFinishCallback }] as const;

/** The settings for connected devices in apps that register them under this name. This app's are in `wearables/`. */
export const wearablesRouteName = 'profile/settings/wearables';
export const wearablesRoute = () => [wearablesRouteName, {}] as const;

/**
 * This name doesn't start with `pillars/`, so use the constant instead of building the name from a
 * pattern.
 */
export const guidedMeditationsScreenRouteName = 'MindfulPillar/GuidedMeditationsScreen';
export const guidedMeditationsScreenRoute = () => [guidedMeditationsScreenRouteName, {}] as const;

/**
 * The keys are computed from the constants above, which works only while each constant has a
 * literal type. Annotating one as `string` would break this type.
 */
type PillarRoutes = {
  [guidedMeditationsScreenRouteName]: NoParams;
  [wearablesRouteName]: NoParams;
  [fastingPillarRouteName]: PillarParams;
  [sleepPillarRouteName]: PillarParams;
  [nutritionPillarRouteName]: PillarParams;
  [mindfulPillarRouteName]: PillarParams;
  [activityPillarRouteName]: PillarParams;
  [editActivityRouteName]: EditMinutesParams;
  [editMindfulRouteName]: EditMinutesParams;
  [editNutritionRouteName]: EditNutritionParams;
};

/**
 * React Navigation takes its default param types from this interface, for example for
 * `useNavigation`. The body is empty because `extends` brings in the entries, and other modules
 * can merge theirs in the same way.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends PillarRoutes {}
  }
}
