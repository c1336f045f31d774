export { APIConfig, type EnvironmentName, getConfig, nativeAPIConfig } from './apiConfig';
export { App, AppConfig, AppConfigWithQD, bundleId, currentApp, isCurrentAppZQ } from './appIdentity';
export { codeSystems } from './codeSystems';
export { CONSUMER_ACCOUNT_ID } from './identifiers';
export { settings } from './settings';
