/*
 * Builds the texts of support e-mails: a prompt, ten line breaks and then the details. Most go
 * through the general body, which puts the device details before one last line that depends on the
 * topic. Indentation is stripped from every line, including those of an error's own text, and the
 * ends are trimmed.
 */
import { t } from '@/core/i18n';
import { getAuthUserId } from '@/core/store';
import { getCountry } from '@/platform/device/locale';
import { appNameAndVersion, deviceAndAppInfoBodyDetails } from './deviceAndAppInfo';
import { errorUrl } from './errorUrl';

export type ReportedError = { title: string; description: string; message?: string };

/** A prompt, blank lines for the user to write in, and the diagnostic details for support. */
const generateEmail = (prompt: string, details: string) =>
  `${prompt}${'\n'.repeat(10)}${details}`.replace(/^[ \t]+/gm, '').trim();

/**
 * The title replaces the default prompt and is not the subject of the e-mail.
 */
const generateGeneralEmailBody = async ({ title, info }: { title?: string; info: string }) =>
  generateEmail(
    title ?? t('Please briefly describe why you are contacting us so we can help:'),
    `${await deviceAndAppInfoBodyDetails()}\n${info}`,
  );

/**
 * Without a user id nothing follows the colon, and the final trim leaves "Username:".
 */
const currentUser = () => `Username: ${getAuthUserId()}`;

/**
 * Takes the name from the caller and not from the store, which may hold no user id before sign-in.
 */
export const generateConfirmationHelpEmailBody = (username = '') =>
  generateGeneralEmailBody({ info: `Username: ${username}` });

export const generateLoginHelpEmailBody = (username = '') =>
  generateGeneralEmailBody({ info: `Username or Email provided: ${username}` });

export const generateSignupHelpEmailBody = (username = '') =>
  generateGeneralEmailBody({ info: `Username Provided: ${username}` });

export const generateContactUsEmailBody = () => generateGeneralEmailBody({ info: currentUser() });

export const generateReportInappropriateContentEmailBody = () => generateGeneralEmailBody({ info: currentUser() });

export const generateTranslationEmailBody = () =>
  generateGeneralEmailBody({
    title: t('Please describe the translation problem or improvement:'),
    info: `Country: ${getCountry()}`,
  });

export const generateSubscriptionEmailBody = () =>
  generateGeneralEmailBody({
    title: t('Please describe the problem you are having with subscription circles:'),
    info: currentUser(),
  });

/**
 * Returns a plain string, not a promise, as it includes the app version but none of the device
 * details that have to be awaited.
 */
export const generateErrorEmailBody = (error: ReportedError) =>
  generateEmail(
    t('Please include any details about your experience that you think might help us help you:'),
    `App Version: ${appNameAndVersion()}
Title: ${error.title}

Description (Alert Display Message)
--
${error.description}

Message (Actual Error Message)
--
${error.message ?? ''}

Error Url: ${errorUrl(error)}`,
  );
