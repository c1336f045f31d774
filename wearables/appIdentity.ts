import { App, bundleId, currentApp } from '@/core/config';

export const isResearchApp = currentApp() === App.Quorid;

/** The app's ID at the wearables service. */
export const appId = isResearchApp ? 'doderaz-outcomes' : bundleId.toLowerCase();
