/*
 * Creates the plain action objects that `stateReducer` handles, one creator for each kind of
 * change. The creators pass their data on unchecked, and the reducer does the normalising and
 * merging. `as const` keeps each `type` a literal, which lets the reducer's switch narrow `data`
 * by case.
 */
import type { ConversationType, Expert, ExpertLists, InitializationData, SkillCategory, WidgetProps } from './types';

export const setWidgetInitializationData = (data: InitializationData) =>
  ({ type: 'WidgetInitializationDataLoaded', data }) as const;

export const setExpertiseSources = (data: ExpertLists) => ({ type: 'ExpertiseSourcesLoaded', data }) as const;

/**
 * Takes the text as typed. The reducer turns it into international form, or into undefined if it
 * is no valid number.
 */
export const setPhoneInputValue = (data: string) => ({ type: 'SetPhoneInputValue', data }) as const;

export const setNameInputValue = (data: string) => ({ type: 'SetNameInputValue', data }) as const;

export const setEmailInputValue = (data: string) => ({ type: 'SetEmailInputValue', data }) as const;

/**
 * Only the id is carried along, even if a whole expert is passed, so that the state looks up the
 * expert's latest data itself.
 */
export const setSelectedExpert = ({ id }: Pick<Expert, 'id'>, conversationType: ConversationType) =>
  ({ type: 'SetSelectedExpert', data: { id, conversationType } }) as const;

export const setGroupCallConversationType = () => ({ type: 'SetGroupCallConversationType' }) as const;

export const setSelectedFilters = (data: SkillCategory[]) => ({ type: 'SetSelectedFilters', data }) as const;

export const setWidgetProps = (data: WidgetProps) => ({ type: 'SetWidgetProps', data }) as const;

/** For a coupon that is used up. */
export const resetCoupon = () => ({ type: 'ResetCoupon' }) as const;

/** For a coupon that may be used up. If it isn't, the next search brings its discounts back. */
export const dropDiscounts = () => ({ type: 'DropDiscounts' }) as const;

export const setOutdated = () => ({ type: 'SetOutdated' }) as const;

/**
 * A new creator has to be added here as well, or the reducer won't accept its action.
 */
export type WidgetAction = ReturnType<
  | typeof setWidgetInitializationData
  | typeof setExpertiseSources
  | typeof setPhoneInputValue
  | typeof setNameInputValue
  | typeof setEmailInputValue
  | typeof setSelectedExpert
  | typeof setGroupCallConversationType
  | typeof setSelectedFilters
  | typeof setWidgetProps
  | typeof resetCoupon
  | typeof dropDiscounts
  | typeof setOutdated
>;
