import { toBase64 } from '@/platform/device/crypto';
import { documentTypes, type MediaRequest, type PickedFile, PickerCancelledError, planCrop } from './pickedFile';

const accepted = { photo: 'image/*', video: 'video/*', any: 'image/*,video/*' };

/** Browsers have no cropper, so an image is cropped around its centre. */
export async function pickMedia({ source, mediaType, image, withBase64 }: MediaRequest): Promise<PickedFile> {
  const file = await chooseFile(accepted[mediaType], source === 'camera');
  // `accept` is only a hint: the file chooser also offers "All files".
  if (file.type.startsWith('image/') && mediaType !== 'video') {
    const jpeg = await toJpeg(file, image);
    return {
      ...picked(file, localUrl(jpeg, file.name.replace(/(\.[^.]*)?$/, '.jpg'))),
      base64: withBase64 ? toBase64(new Uint8Array(await jpeg.arrayBuffer())) : undefined,
    };
  }
  if (file.type.startsWith('video/') && mediaType !== 'photo') return picked(file);
  throw new Error(`The chosen file has the wrong type: ${file.type}`);
}

export const pickDocument = async (): Promise<PickedFile | undefined> => picked(await chooseFile(documentTypes.join()));

const picked = (file: File, url = localUrl(file, file.name)) => ({ url, fileName: file.name, mimeType: file.type });

/**
 * The fragment gives the URL a file name and an extension, as on a phone, and `fetch` ignores it. The URL is never
 * revoked, because the cache goes on showing the local file in the new post.
 */
const localUrl = (blob: Blob, name: string) => `${URL.createObjectURL(blob)}#/${encodeURIComponent(name)}`;

function chooseFile(accept: string, usesCamera = false) {
  const input = Object.assign(document.createElement('input'), { type: 'file', accept, hidden: true });
  if (usesCamera) input.setAttribute('capture', 'environment');
  // Safari fires no events on an input outside the document.
  document.body.append(input);
  return new Promise<File>((resolve, reject) => {
    const settle = () => {
      const file = input.files?.[0];
      input.remove();
      if (file) resolve(file);
      else reject(new PickerCancelledError());
    };
    input.addEventListener('change', settle);
    input.addEventListener('cancel', settle);
    input.click();
  });
}

async function toJpeg(file: File, image: MediaRequest['image']) {
  const bitmap = await createImageBitmap(file);
  const { region, result } = planCrop({ width: bitmap.width, height: bitmap.height }, image);
  const canvas = new OffscreenCanvas(result.width, result.height);
  const context = canvas.getContext('2d');
  if (!context) throw new Error('The browser has no 2D canvas');
  // JPEG has no transparency, and would show those areas in black.
  context.fillStyle = 'white';
  context.fillRect(0, 0, result.width, result.height);
  context.imageSmoothingQuality = 'high';
  const { originX, originY, width, height } = region;
  context.drawImage(bitmap, originX, originY, width, height, 0, 0, result.width, result.height);
  bitmap.close();
  return canvas.convertToBlob({ type: 'image/jpeg', quality: image.quality });
}
