export { Analytics } from './Analytics';
export { Events, MarketplaceEventName } from './events';
export { IterableService } from './IterableService';
export { getAccountType, MixpanelService } from './MixpanelService';
export { type AnalyticsService, TestableAnalytics } from './TestableAnalytics';
