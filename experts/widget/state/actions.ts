import type { ConversationType, Expert, ExpertLists, InitializationData, SkillCategory, WidgetProps } from './types';

export const setWidgetInitializationData = (data: InitializationData) =>
  ({ type: 'WidgetInitializationDataLoaded', data }) as const;

export const setExpertiseSources = (data: ExpertLists) => ({ type: 'ExpertiseSourcesLoaded', data }) as const;

export const setStripeTokenId = (data: string) => ({ type: 'SetStripeTokenId', data }) as const;

export const setPhoneInputValue = (data: string) => ({ type: 'SetPhoneInputValue', data }) as const;

export const setNameInputValue = (data: string) => ({ type: 'SetNameInputValue', data }) as const;

export const setEmailInputValue = (data: string) => ({ type: 'SetEmailInputValue', data }) as const;

export const setSelectedExpert = (expert: Expert, conversationType: ConversationType) =>
  ({ type: 'SetSelectedExpert', data: { expert, conversationType } }) as const;

export const setGroupCallConversationType = () => ({ type: 'SetGroupCallConversationType' }) as const;

export const setSelectedFilters = (data: SkillCategory[]) => ({ type: 'SetSelectedFilters', data }) as const;

export const setWidgetProps = (data: WidgetProps) => ({ type: 'SetWidgetProps', data }) as const;

export const resetCoupon = (data = { forGroupSession: false }) => ({ type: 'ResetCoupon', data }) as const;

export type WidgetAction = ReturnType<
  | typeof setWidgetInitializationData
  | typeof setExpertiseSources
  | typeof setStripeTokenId
  | typeof setPhoneInputValue
  | typeof setNameInputValue
  | typeof setEmailInputValue
  | typeof setSelectedExpert
  | typeof setGroupCallConversationType
  | typeof setSelectedFilters
  | typeof setWidgetProps
  | typeof resetCoupon
>;
