/*
 * Opens a prefilled support e-mail in the user's mail app. The type picks a builder from the
 * table, the builder gives a subject and a body, and sendEmail encodes both into a mailto link. If
 * the link can't be opened, the user sees the support address in an alert and the failure is
 * reported.
 */
import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import { encodeText } from '@/core/links/encodeText';
import { errorClient } from '@/core/monitoring';
import { canOpenLink, openLink } from '@/platform/device/links';
import { showAlert } from '@/platform/views/dialogs';
import {
  generateConfirmationHelpEmailBody,
  generateContactUsEmailBody,
  generateErrorEmailBody,
  generateLoginHelpEmailBody,
  generateReportInappropriateContentEmailBody,
  generateSignupHelpEmailBody,
  generateSubscriptionEmailBody,
  generateTranslationEmailBody,
  type ReportedError,
} from './emailBody';

export const { supportEmail } = settings;

export const SupportEmailType = {
  INAPPROPRIATE_CONTENT: 0,
  CONFIRMATION_HELP: 1,
  LOGIN_HELP: 2,
  SIGNUP_HELP: 3,
  TRANSLATION_ISSUE: 4,
  CONTACT_US: 5,
  ERROR: 6,
  SUBSCRIPTION_HELP: 7,
} as const;
export type SupportEmailType = (typeof SupportEmailType)[keyof typeof SupportEmailType];

/** The screen from which the user contacts support. */
export const SupportType = { logIn: 0, signUp: 1, forgotPassword: 2, passwordReset: 3, supportTile: 4 } as const;
export type SupportType = (typeof SupportType)[keyof typeof SupportType];

type EmailParameters = { username?: string; error?: ReportedError };
/**
 * The body may be a promise because most texts include the device name, which is read
 * asynchronously.
 */
type Email = { subject: string; body: string | Promise<string> };

/**
 * The record type makes the compiler demand an entry for each support type. Entries are functions,
 * so translations and the user id are read when an e-mail is requested and not when the module
 * loads.
 */
const emails: Record<SupportEmailType, (parameters: EmailParameters) => Email> = {
  [SupportEmailType.CONFIRMATION_HELP]: ({ username }) => ({
    subject: t('Account Confirmation Support Request'),
    body: generateConfirmationHelpEmailBody(username),
  }),
  [SupportEmailType.CONTACT_US]: () => ({
    subject: t('Contact Us Request'),
    body: generateContactUsEmailBody(),
  }),
  [SupportEmailType.INAPPROPRIATE_CONTENT]: () => ({
    subject: t('Inappropriate Content Report'),
    body: generateReportInappropriateContentEmailBody(),
  }),
  [SupportEmailType.LOGIN_HELP]: ({ username }) => ({
    subject: t('Login Support Request'),
    body: generateLoginHelpEmailBody(username),
  }),
  [SupportEmailType.SIGNUP_HELP]: ({ username }) => ({
    subject: t('New Account Support Request'),
    body: generateSignupHelpEmailBody(username),
  }),
  // Without an error the e-mail is still built, with an empty title and description.
  [SupportEmailType.ERROR]: ({ error = { title: '', description: '' } }) => ({
    subject: t('607de7bad0d5792a404662bfb95792a1', { defaultValue: 'Ovra App Error' }),
    body: generateErrorEmailBody(error),
  }),
  [SupportEmailType.TRANSLATION_ISSUE]: () => ({
    subject: t('Translation Issue'),
    body: generateTranslationEmailBody(),
  }),
  [SupportEmailType.SUBSCRIPTION_HELP]: () => ({
    subject: t('Subscription Circle Issue'),
    body: generateSubscriptionEmailBody(),
  }),
};

/** Opens the mail app with a prefilled message to support. */
export async function generateSupportEmail(type: SupportEmailType, parameters: EmailParameters = {}) {
  const { subject, body } = emails[type](parameters);
  // Works for plain strings and promises alike. It stands before the try block, so the alert
  // covers failures to open the link, while a failure to build the text rejects to the caller.
  const text = await body;
  try {
    await sendEmail(supportEmail, subject, text);
  } catch (failure) {
    showAlert(
      t('Unable to send email'),
      t('a110b2088c3b9872a0fdf0cbbba7672e', {
        defaultValue:
          'Please use a different email app or web browser to email us. You can contact us at {{supportEmail}}',
        supportEmail,
      }),
      [{ text: t('OK') }],
    );
    errorClient.notify(failure);
  }
}

/**
 * Shows no alert itself: it rejects if the link can't be handled or opened, and leaves the message
 * to the caller.
 */
export async function sendEmail(address: string, subject: string, body: string) {
  // Empty parts are left out. Encoding writes a space as %20, so subject "Hi all" with an empty
  // body gives "?subject=Hi%20all"; with both parts empty, the question mark goes too.
  const query = Object.entries({ subject, body })
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeText(value)}`)
    .join('&');
  const link = `mailto:${address}${query && `?${query}`}`;
  // Has to come before openLink, so that a device without a mail app ends in the caller's catch
  // block.
  if (!(await canOpenLink(link))) throw new Error('Provided URL can not be handled');
  return openLink(link);
}
