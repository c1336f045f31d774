import { fieldOf } from '@/core/errors/fieldOf';
import { t } from '@/core/i18n';
import { errorClient, reducedFailure } from '@/core/monitoring';
import { device } from '@/platform/device/device';
import { storage } from '@/platform/device/storage';
import { nativeDialogs, showAlert } from '@/platform/views/dialogs';

/** Stores a value as a string and never rejects. A full disk shows an alert; other errors are only logged. */
export async function setItemAsyncStorage(key: string, value: unknown): Promise<void> {
  try {
    await storage.setItem(String(key), String(value));
  } catch (failure) {
    console.warn('Error writing to async storage: ', reducedFailure(failure));
    if (!isOutOfSpace(failure)) return;
    await trackAsyncStorageJsonSize(failure).catch(errorClient.notify);
    await showOutOfSpace();
  }
}

/** The messages of file systems, SQLite on Android, and browsers. */
const outOfSpace = /No space left on device|is out of space|disk is full|QuotaExceededError/;

const isOutOfSpace = (failure: unknown) =>
  [failure, fieldOf(failure, 'userInfo')]
    .map(reducedFailure)
    .some(({ name, message }) => outOfSpace.test(`${name}: ${message}`));

/** Reports the failed write together with the total size of the app's storage. */
export async function trackAsyncStorageJsonSize(failure: unknown) {
  try {
    const { size } = new Blob([JSON.stringify(await buildAsyncStorageJson())]);
    errorClient.leaveBreadcrumb('Async Storage Size', { size: formatByteSize(size) });
  } finally {
    errorClient.notify(failure);
  }
}

const byteUnits = ['KiB', 'MiB', 'GiB'];

/** For error reports, so the decimal separator is a full stop in every locale. */
export function formatByteSize(count: number) {
  if (count < 1024) return `${count} bytes`;
  const step = Math.min(Math.floor(Math.log2(count) / 10), byteUnits.length);
  return `${(Math.round((count / 1024 ** step) * 100) / 100).toFixed(2)} ${byteUnits[step - 1]}`;
}

export const buildAsyncStorageJson = async (): Promise<Record<string, string | null>> =>
  Object.fromEntries(await storage.multiGet(await storage.getAllKeys()));

async function showOutOfSpace() {
  const title = t('Device out of storage space');
  const message = t(
    'You do not have enough available storage space on your device. Our app will not function properly until you make more space available.',
  );
  const ok = t('OK');
  if (device.os === 'ios') showAlert(title, message, [{ text: ok, style: 'cancel' }]);
  else await nativeDialogs.alert(title, message, { positiveText: ok });
}
