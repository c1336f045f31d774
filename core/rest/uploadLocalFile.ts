import { whileSignedIn } from '@/core/session/requestOwner';
import { sendFile } from '@/platform/media/upload';
import type { UploadRequest } from '@/platform/media/uploadRequest';

/**
 * Sends a picked file to an upload URL, and resolves with the text of the response. An upload can take longer than the
 * session: it then rejects with a `SessionEndedError`, so the next user sees neither the file nor an alert about it.
 */
export async function uploadLocalFile(request: UploadRequest) {
  const { status, text } = await whileSignedIn(() => sendFile(request));
  if (status < 200 || status > 299) throw new Error(`The upload URL responded with status ${status}`);
  return text;
}
