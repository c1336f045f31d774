/*
 * Uploads a picked file from the browser: its local URL is read back into a blob, which is then
 * sent as the whole body or as a form's only field.
 */
import { lastSegment, type UploadRequest, type UploadResponse, withTransferTimeLimit } from './uploadRequest';

export const sendFile = ({ url, method, source, body }: UploadRequest): Promise<UploadResponse> =>
  withTransferTimeLimit(async (signal) => {
    const file = await (await fetch(source)).blob();
    const response = await fetch(url, {
      method,
      signal,
      credentials: 'omit',
      // A form gets no Content-Type from us, because the browser has to add the boundary.
      ...('formField' in body
        ? { body: formWith(body.formField, file, decodeURIComponent(lastSegment(source))) }
        : { body: file, headers: { 'Content-Type': body.contentType } }),
    });
    return { status: response.status, text: await response.text() };
  });

/**
 * `name` is the decoded end of the local URL: `#/my%20clip.mp4` gives `my clip.mp4`.
 */
function formWith(field: string, file: Blob, name: string) {
  const form = new FormData();
  form.append(field, file, name);
  return form;
}
