/*
 * Asks for confirmation before toggling the app's environment, and reports a failed toggle to the
 * error client.
 */
import { nativeAPIConfig } from '@/core/config';
import { errorClient } from '@/core/monitoring';
import { showAlert } from '@/platform/views/dialogs';

/** A development control. The switch takes effect at the next start. */
export function confirmEnvironmentSwitch() {
  // This value only words the dialog. `toggleEnvironment` gets no target, so its own choice has to
  // agree with this one.
  const target = nativeAPIConfig.environment === 'dev' ? 'production' : 'development';
  showAlert(
    `Switch to ${target}?`,
    `Tapping "Switch" will make the app exit. The next launch will connect to ${target}.`,
    [
      { text: 'Cancel', style: 'cancel' },
      {
        text: 'Switch',
        onPress: () => {
          nativeAPIConfig.toggleEnvironment().catch(errorClient.notify);
        },
      },
    ],
  );
}
