/*
 * Creates the one shared analytics object when the module is first imported, which also starts the
 * configured services. The error client is included unconditionally, the others only if they have
 * a configuration.
 */
import { APIConfig, AppConfigWithQD } from '@/core/config';
import { isAppiumTestRun } from '@/core/features/testRun';
import { errorClient } from '@/core/monitoring';
import { IterableService } from './IterableService';
import { MixpanelService } from './MixpanelService';
import { TestableAnalytics } from './TestableAnalytics';

const { mixpanelConfig, iterableConfig } = APIConfig;
/**
 * Stays undefined in an Appium test run, so the marketing service isn't even started there.
 */
const marketingKey = iterableConfig && !isAppiumTestRun() ? AppConfigWithQD.select<string>(iterableConfig) : undefined;

/** Tracks user events in every configured analytics service. */
export const Analytics = new TestableAnalytics([
  errorClient,
  ...(mixpanelConfig ? [MixpanelService(AppConfigWithQD.select(mixpanelConfig))] : []),
  ...(marketingKey ? [IterableService(marketingKey)] : []),
]);
