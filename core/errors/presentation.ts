import { t } from '@/core/i18n';
import { openURL } from '@/core/links';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { generateSupportEmail, SupportEmailType } from '@/core/support';
import { showAlert } from '@/platform/views/dialogs';
import { KWError } from './KWError';
import { isSessionEnded } from './SessionEndedError';

type Presentable = Pick<KWError, 'title' | 'description' | 'helpLink'>;

const hasTitle = (failure: unknown): failure is Presentable =>
  typeof failure === 'object' && failure !== null && 'title' in failure && Boolean(failure.title);

function report(failure: unknown) {
  errorClient.notify(failure);
  if (__DEV__) console.log('ERROR:', reducedFailure(failure));
  return hasTitle(failure) ? failure : new KWError(failure);
}

/** Reports the error and shows an alert with a help button. Resolves on a button press, before the help opens. */
export function presentKWError(failure: unknown) {
  if (isSessionEnded(failure)) return Promise.resolve();
  const error = report(failure);
  return new Promise<void>((resolve) => {
    const askForHelp = () => {
      resolve();
      if (error.helpLink) openURL(error.helpLink);
      else generateSupportEmail(SupportEmailType.ERROR, { error }).catch(errorClient.notify);
    };
    const help = error.helpLink ? t('Help') : t('Report');
    showAlert(
      error.title,
      error.description,
      [
        { text: help, onPress: askForHelp },
        { text: t('OK'), onPress: resolve },
      ],
      { cancelable: true, onDismiss: resolve },
    );
  });
}

/** Reports the error and shows an alert with "OK" and an optional custom button. */
export function presentCustomKWError(failure: unknown, buttonText?: string, action?: () => void) {
  if (isSessionEnded(failure)) return Promise.resolve();
  const { title, description } = report(failure);
  return new Promise<void>((resolve) => {
    const buttons = [{ text: t('OK'), onPress: resolve }];
    if (buttonText && action)
      buttons.push({
        text: buttonText,
        onPress() {
          resolve();
          action();
        },
      });
    showAlert(title, description, buttons, { cancelable: true, onDismiss: resolve });
  });
}

export function navigationBreadcrumb(message: string) {
  if (__DEV__) console.log(message);
  errorClient.leaveBreadcrumb(message, {}, 'navigation');
}
