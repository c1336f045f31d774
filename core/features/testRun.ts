/*
 * Tells whether this is a test run and which flags it overrides; without `testFlags`, it isn't one
 * and overrides nothing.
 */
import { testFlags } from '@/platform/device/testFlags';
import type { FeatureValues } from './featuresSlice';

export const isAppiumTestRun = (): boolean => testFlags?.isTestRun ?? false;

export const getFeatureFlagOverrides = (): FeatureValues => testFlags?.overrides ?? {};
