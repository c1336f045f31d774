/*
 * Ties each type of support request to its chat, its e-mail and the events to track for them. The
 * hook looks up one entry and gives `useChatbot` both ways to help, and `useChatbot` decides which
 * one is used.
 */
import { Analytics, Events } from '@/core/analytics';
import { t } from '@/core/i18n';
import { generateSupportEmail, SupportEmailType, SupportType } from '@/core/support';
import { useChatbot } from './useChatbot';

export type SupportContext = { username?: string };

const { auth, tiles } = Events;

/**
 * The login, sign-up and password requests share one chat and are told apart by their events. A
 * new `SupportType` needs an entry here, because the hook destructures the entry without checking
 * that it exists.
 */
const requests = {
  [SupportType.logIn]: {
    chatbotHandle: 'login-support',
    chatOpened: auth.logInHelpChat,
    emailType: SupportEmailType.LOGIN_HELP,
    emailSent: auth.logInHelpEmail,
  },
  [SupportType.signUp]: {
    chatbotHandle: 'login-support',
    chatOpened: auth.signUpHelpChat,
    emailType: SupportEmailType.SIGNUP_HELP,
    emailSent: auth.signUpHelpEmail,
  },
  [SupportType.forgotPassword]: {
    chatbotHandle: 'login-support',
    chatOpened: auth.forgotPasswordHelpChat,
    emailType: SupportEmailType.SIGNUP_HELP,
    emailSent: auth.forgotPasswordHelpEmail,
  },
  [SupportType.passwordReset]: {
    chatbotHandle: 'login-support',
    chatOpened: auth.passwordResetHelpChat,
    emailType: SupportEmailType.SIGNUP_HELP,
    emailSent: auth.passwordResetHelpEmail,
  },
  [SupportType.supportTile]: {
    chatbotHandle: 'support-tile',
    chatOpened: tiles.support.chatOpened,
    emailType: SupportEmailType.CONTACT_US,
    emailSent: tiles.support.emailOpened,
  },
};

/** Opens the support chat, or an e-mail if chat is unavailable. */
export function useSupportRequest(supportType: SupportType) {
  const { chatbotHandle, chatOpened, emailType, emailSent } = requests[supportType];
  const { openChat, loading } = useChatbot({
    chatbotHandle,
    title: t('support-request-title', { defaultValue: 'Support' }),
  });
  // The same context serves both ways: `{ username: 'maya' }` becomes metadata of the conversation
  // or a detail of the e-mail.
  const openSupport = (context: SupportContext = {}) =>
    openChat({
      eventName: chatOpened,
      conversationMetadata: { ...context },
      // `useChatbot` waits for this, so `openSupport` settles only after the e-mail call has.
      async chatUnavailableCallback() {
        await generateSupportEmail(emailType, { ...context });
        void Analytics.track(emailSent);
      },
    });
  return { openSupport, loading };
}
