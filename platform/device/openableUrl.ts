const protocols = ['http:', 'https:', 'mailto:', 'tel:'];

/** Accepts only absolute web, mail and telephone URLs: no scripts, files, other apps or relative paths into the app. */
export function isOpenable(url: string) {
  try {
    return protocols.includes(new URL(url).protocol);
  } catch {
    return false;
  }
}

/** Normalizes a typed URL, such as "Https://…" or "http:x". Throws unless it is openable. */
export function openableUrl(url: string) {
  if (!isOpenable(url)) throw new Error('This URL can not be opened');
  return new URL(url);
}
