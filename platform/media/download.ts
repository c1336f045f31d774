import { Directory, File, Paths } from 'expo-file-system';
import { withTransferTimeLimit } from './uploadRequest';

/** Saves a URL's content as `fileName`, which must not be a path. Sends neither the API's headers nor cookies. */
export async function downloadFile(url: string, fileName: string) {
  // Without a storage permission, Android lets an app write only to a folder that the user has chosen.
  const folder = await Directory.pickDirectoryAsync().catch(unlessCancelled);
  if (!folder) return;
  const cached = new File(Paths.cache, `download-${Date.now()}`);
  try {
    await withTransferTimeLimit((signal) => File.downloadFileAsync(url, cached, { signal }));
    // With this generic type, Android keeps the name's extension and adds none.
    folder.createFile(fileName, 'application/octet-stream').write(await cached.bytes());
  } finally {
    if (cached.exists) cached.delete();
  }
}

function unlessCancelled(failure: unknown) {
  if (failure instanceof Error && 'code' in failure && failure.code === 'ERR_PICKER_CANCELLED') return undefined;
  throw failure;
}
