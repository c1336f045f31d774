/** A file that the user chose. `url` is local, and can be shown and uploaded. */
export type PickedFile = {
  url: string;
  mimeType: string;
  fileName?: string;
  /** The content of an image, if the request asked for it. */
  base64?: string;
};

export class PickerCancelledError extends Error {
  override name = 'PickerCancelledError';

  constructor() {
    super('User cancelled the selection');
  }
}

export type MediaType = 'photo' | 'video' | 'any';

export type Size = { width: number; height: number };

export type MediaRequest = {
  source: 'library' | 'camera';
  mediaType: MediaType;
  /** Images become JPEGs. With a `size` they are cropped to it, and they never exceed `maxSize`. */
  image: { size?: Size; maxSize?: Size; quality: number };
  withBase64?: boolean;
};

/** The centred region of an image that fills the requested size, and the size of the result. */
export function planCrop(original: Size, { size = original, maxSize = size }: Partial<MediaRequest['image']>) {
  const scaled = (factor: number) => ({
    width: Math.max(1, Math.round(size.width * factor)),
    height: Math.max(1, Math.round(size.height * factor)),
  });
  const region = scaled(Math.min(original.width / size.width, original.height / size.height));
  return {
    region: {
      ...region,
      originX: Math.floor((original.width - region.width) / 2),
      originY: Math.floor((original.height - region.height) / 2),
    },
    result: scaled(Math.min(1, maxSize.width / size.width, maxSize.height / size.height)),
  };
}

const office = 'application/vnd.openxmlformats-officedocument';

/** The MIME types that the document picker offers. Images and videos have a picker of their own. */
export const documentTypes = [
  'application/pdf',
  'application/msword',
  'application/vnd.ms-excel',
  'application/vnd.ms-powerpoint',
  `${office}.wordprocessingml.document`,
  `${office}.spreadsheetml.sheet`,
  `${office}.presentationml.presentation`,
  'text/csv',
  'text/plain',
];
