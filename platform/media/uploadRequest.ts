export type UploadRequest = {
  url: string;
  method: 'PUT' | 'POST';
  /** The local URL that a picker returned. */
  source: string;
  /** The file is either the whole body, or the only field of a multipart form. */
  body: { contentType: string } | { formField: string };
};

export type UploadResponse = { status: number; text: string };

/** In milliseconds. A video on a slow connection needs far longer than an API request. */
const timeLimit = 10 * 60_000;

export async function withTransferTimeLimit<Result>(send: (signal: AbortSignal) => Promise<Result>) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeLimit);
  try {
    return await send(controller.signal);
  } finally {
    clearTimeout(timer);
  }
}

export const lastSegment = (url: string) => url.slice(url.lastIndexOf('/') + 1);
