import { createContext } from 'react';
import { type ConversationType, defaultConversationTypes, getDefaultFeatures, type WidgetFeatures } from '../state';

/** Items that the host puts into local storage of the pre-call pages on the origin of `url`. */
export type NativePreCallData = { url: string; data: () => Promise<Record<string, string>> };

export type Purchase = { coupon?: string };

type Value = {
  conversationTypes: ConversationType[];
  features: WidgetFeatures;
  showExpertRating: boolean;
  nativePreCallData?: NativePreCallData[];
  /** Called after a purchase or registration that has, or may have, gone through. Gets the coupon that it used. */
  onPurchase?: (purchase: Purchase) => void;
  /** Opens a group session with its expert's reviews showing. */
  shouldOpenToReviews?: boolean;
};

export const defaultWidgetContext: Value = {
  conversationTypes: defaultConversationTypes(),
  features: getDefaultFeatures(),
  showExpertRating: true,
};

/** The widget's settings for every component below its frame. */
export const WidgetContext = createContext(defaultWidgetContext);
