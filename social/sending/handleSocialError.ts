import { ServerError } from '@apollo/client/errors';
import { settings } from '@/core/config';
import { isOutcomeUnknown, isSessionEnded, KWError } from '@/core/errors';
import { t } from '@/core/i18n';
import { openURL } from '@/core/links';
import { type DialogButton, showAlert } from '@/platform/views/dialogs';

/** Shows why a post could not be sent, changed or reported. */
export function handleSocialError(error: unknown) {
  if (isSessionEnded(error)) return;
  const { title, description, message } = new KWError(error);
  // The message of a refusal says what to change. That of a failed request is only an HTTP status or the like.
  const reason = isOutcomeUnknown(error) || ServerError.is(error) ? description : message;
  const dismiss: DialogButton = { text: t('dismiss-action-button', { defaultValue: 'Dismiss' }), style: 'cancel' };
  if (!/unsafe link/i.test(message)) return showAlert(title, reason, [dismiss]);

  showAlert(
    t('post-failed.title', { defaultValue: 'Post Failed' }),
    t('post-failed.message', {
      defaultValue:
        'This post violates our content guidelines. We prohibit sharing links that may lead to malware, unwanted software, or phishing attacks.',
    }),
    [
      dismiss,
      {
        text: t('view-content-guidelines', { defaultValue: 'View our Content Guidelines' }),
        onPress: () => openURL(settings.urls.contentGuidelines),
      },
      {
        text: t('google-safe-browsing-advisory', { defaultValue: "Google's Safe Browsing Advisory" }),
        onPress: () => openURL(settings.urls.safeBrowsingAdvisory),
      },
    ],
  );
}
