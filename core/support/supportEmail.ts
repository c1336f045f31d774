import { settings } from '@/core/config';
import { t } from '@/core/i18n';
import { encodeText } from '@/core/links/encodeText';
import { errorClient } from '@/core/monitoring';
import { canOpenAddress, openAddress } from '@/platform/device/links';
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
type Email = { subject: string; body: string | Promise<string> };

const emails: Record<SupportEmailType, (parameters: EmailParameters) => Email> = {
  [SupportEmailType.CONFIRMATION_HELP]: ({ username }) => ({
    subject: t('15c943409b71c0cb35b10eb6c6571d53', { defaultValue: 'Account Confirmation Support Request' }),
    body: generateConfirmationHelpEmailBody(username),
  }),
  [SupportEmailType.CONTACT_US]: () => ({
    subject: t('c672a9112cf800cf50fdf0b91316b7ea', { defaultValue: 'Contact Us Request' }),
    body: generateContactUsEmailBody(),
  }),
  [SupportEmailType.INAPPROPRIATE_CONTENT]: () => ({
    subject: t('bc55ce89a683ab058984c62f751a16a5', { defaultValue: 'Inappropriate Content Report' }),
    body: generateReportInappropriateContentEmailBody(),
  }),
  [SupportEmailType.LOGIN_HELP]: ({ username }) => ({
    subject: t('33f700a7499e1e44214f7602e5591709', { defaultValue: 'Login Support Request' }),
    body: generateLoginHelpEmailBody(username),
  }),
  [SupportEmailType.SIGNUP_HELP]: ({ username }) => ({
    subject: t('fc93ea4cb85f873f134200492123eed9', { defaultValue: 'New Account Support Request' }),
    body: generateSignupHelpEmailBody(username),
  }),
  [SupportEmailType.ERROR]: ({ error = { title: '', description: '' } }) => ({
    subject: t('607de7bad0d5792a404662bfb95792a1', { defaultValue: 'Ovra App Error' }),
    body: generateErrorEmailBody(error),
  }),
  [SupportEmailType.TRANSLATION_ISSUE]: () => ({
    subject: t('b75be635413b4e2183bf6d4631d47c66', { defaultValue: 'Translation Issue' }),
    body: generateTranslationEmailBody(),
  }),
  [SupportEmailType.SUBSCRIPTION_HELP]: () => ({
    subject: t('c69ebaa865be324bc005f5fe2655de41', { defaultValue: 'Subscription Circle Issue' }),
    body: generateSubscriptionEmailBody(),
  }),
};

/** Opens the mail app with a prefilled message to support. */
export async function generateSupportEmail(type: SupportEmailType, parameters: EmailParameters = {}) {
  const { subject, body } = emails[type](parameters);
  const text = await body;
  try {
    await sendEmail(supportEmail, subject, text);
  } catch (failure) {
    showAlert(
      t('16fed2efffb2c9dc9073de0aa473dd46', { defaultValue: 'Unable to send email' }),
      t('a110b2088c3b9872a0fdf0cbbba7672e', {
        defaultValue:
          'Please use a different email app or web browser to email us. You can contact us at {{supportEmail}}',
        supportEmail,
      }),
      [{ text: t('e0aa021e21dddbd6d8cecec71e9cf564', { defaultValue: 'OK' }) }],
    );
    errorClient.notify(failure);
  }
}

export async function sendEmail(address: string, subject: string, body: string) {
  const query = Object.entries({ subject, body })
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeText(value)}`)
    .join('&');
  const link = `mailto:${address}${query && `?${query}`}`;
  if (!(await canOpenAddress(link))) throw new Error('Provided URL can not be handled');
  return openAddress(link);
}
