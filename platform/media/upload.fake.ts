import { resetBeforeTest } from '@/platform/startup/resetBeforeTest';
import { lastSegment, type UploadRequest, type UploadResponse } from './uploadRequest';

/** Every upload of the running test. */
export const sentFiles: UploadRequest[] = [];

/** Scripts the next uploads' responses, where "none" is a lost connection. Otherwise the stand-in server responds. */
export const uploadResponses: (UploadResponse | 'none')[] = [];

/** Jest has no files, so a file's content is its own URL. */
export async function sendFile(request: UploadRequest): Promise<UploadResponse> {
  sentFiles.push(request);
  const scripted = uploadResponses.shift();
  if (scripted === 'none') throw new TypeError('Network request failed');
  if (scripted) return scripted;

  const { url, method, source, body } = request;
  const [contentType, content] =
    'formField' in body ? multipart(body.formField, source) : ([body.contentType, source] as const);
  const response = await fetch(url, { method, body: content, headers: { 'Content-Type': contentType } });
  return { status: response.status, text: await response.text() };
}

/** Written by hand, because Node's `fetch` doesn't accept jsdom's `FormData`. */
function multipart(field: string, source: string) {
  const disposition = `Content-Disposition: form-data; name="${field}"; filename="${lastSegment(source)}"`;
  const lines = ['--boundary', disposition, 'Content-Type: video/mp4', '', source, '--boundary--', ''];
  return ['multipart/form-data; boundary=boundary', lines.join('\r\n')] as const;
}

resetBeforeTest(() => {
  sentFiles.length = 0;
  uploadResponses.length = 0;
});
