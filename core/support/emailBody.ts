import { t } from '@/core/i18n';
import { appNameAndVersion, deviceAndAppInfoBodyDetails } from './deviceAndAppInfo';
import { errorUrl } from './errorUrl';

export type ReportedError = { title: string; description: string; message?: string };

/** A prompt, space to write below it, and what support needs to know. */
const generateEmail = (prompt: string, details: string) =>
  `${prompt}${'\n'.repeat(10)}${details}`.replace(/^[ \t]+/gm, '').trim();

export const generateGeneralEmailBody = async ({ title, info }: { title?: string; info: string }) =>
  generateEmail(
    title ??
      t('3bb55652f4bacd380fbed25797dd2b6d', {
        defaultValue: 'Please briefly describe why you are contacting us so we can help:',
      }),
    `${await deviceAndAppInfoBodyDetails()}\n${info}`,
  );

export const generateErrorEmailBody = (error: ReportedError) =>
  generateEmail(
    t('9bd53ac7d8aa11604afd38b943dc50ec', {
      defaultValue: 'Please include any details about your experience that you think might help us help you:',
    }),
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
