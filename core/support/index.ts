import { settings } from '@/core/config';

export { deviceAndAppInfo, deviceAndAppInfoBodyDetails, fullVersion } from './deviceAndAppInfo';
export { errorUrl } from './errorUrl';
export { generateSupportEmail, SupportEmailType, SupportType, sendEmail, supportEmail } from './supportEmail';

/** The company's web pages. */
export const { urls } = settings;
