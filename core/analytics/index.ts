export { Analytics } from './Analytics';
export { Events, MarketplaceEventName } from './events';
export { getAccountType } from './getAccountType';
export { IterableService } from './IterableService';
export { MixpanelService } from './MixpanelService';
export { type AnalyticsService, TestableAnalytics } from './TestableAnalytics';
