/*
 * Turns a failed post or change into an alert. An ended session shows nothing here, a refused link
 * gets an explanation with two pages to open, and other errors show their own name and message.
 */
import { settings } from '@/core/config';
import { isSessionEnded } from '@/core/errors';
import { t } from '@/core/i18n';
import { openURL } from '@/core/links';
import { asString, objectOf } from '@/core/shared/readers';
import { type DialogButton, showAlert } from '@/platform/views/dialogs';

const readError = objectOf({ name: asString, message: asString });

/** Shows why a post could not be sent or changed. */
export function handleSocialError(error: unknown) {
  if (isSessionEnded(error)) return;
  // The error can be any value, so its fields are read through a checked reader, with empty texts
  // as the fallback.
  const { name = '', message = '' } = readError(error) ?? {};
  const dismiss: DialogButton = { text: t('dismiss-action-button', { defaultValue: 'Dismiss' }), style: 'cancel' };
  // The refusal is recognised only by its wording, in any letter case: "Unsafe Link found"
  // matches. If that wording changes, the user gets the plain alert instead.
  if (!/unsafe link/i.test(message)) return showAlert(name, message, [dismiss]);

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
