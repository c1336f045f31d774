import { File, UploadType } from 'expo-file-system';
import { type UploadRequest, type UploadResponse, withTransferTimeLimit } from './uploadRequest';

/**
 * Streams a local file to a URL, without the API's headers or cookies. Resolves for any status, and rejects if the
 * file can't be read or no response comes.
 */
export const sendFile = ({ url, method, source, body }: UploadRequest): Promise<UploadResponse> =>
  withTransferTimeLimit(async (signal) => {
    const file = new File(source);
    const response = await file.upload(url, {
      httpMethod: method,
      signal,
      ...('formField' in body
        ? { uploadType: UploadType.MULTIPART, fieldName: body.formField, mimeType: file.type || undefined }
        : { uploadType: UploadType.BINARY_CONTENT, headers: { 'Content-Type': body.contentType } }),
    });
    return { status: response.status, text: response.body };
  });
