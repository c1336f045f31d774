export { APIConfig, getConfig, nativeAPIConfig } from './apiConfig';
export { App, AppConfig, AppConfigWithQD, bundleId, currentApp, isCurrentAppZQ } from './appIdentity';
export { codeSystems } from './codeSystems';
export { experimentIds, expertAccounts, expertServicePhone, weightLossDirectoryId } from './expertService';
export { CONSUMER_ACCOUNT_ID } from './identifiers';
export { settings, TOVRIK_CONSOLE_URL } from './settings';
