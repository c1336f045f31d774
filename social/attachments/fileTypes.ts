import { FileType } from '@/graphql/schemaTypes.generated';

/** Goes by the extension. Where documents are enabled, every unknown extension is a document. */
export function getFileType(url: string | undefined, areDocumentsEnabled: boolean): FileType | undefined {
  const extension = url?.toUpperCase().split('.').at(-1);
  if (!extension) return undefined;
  return Object.values(FileType).find((type) => type === extension) ?? (areDocumentsEnabled ? 'PDF' : undefined);
}

/** Consults the MIME type before falling back to a document, so that a WebM video is still uploaded as a video. */
export function uploadFileType(url: string, mimeType: string | undefined, areDocumentsEnabled: boolean) {
  const byMimeType = mimeType?.startsWith('image/') ? 'JPG' : mimeType?.startsWith('video/') ? 'MP4' : undefined;
  return getFileType(url, false) ?? byMimeType ?? getFileType(url, areDocumentsEnabled);
}
