const protocols = ['http:', 'https:', 'mailto:', 'tel:'];

/** Accepts only absolute web, mail and telephone URLs: no scripts, files or relative paths into the app. */
export function isOpenable(url: string) {
  try {
    return protocols.includes(new URL(url).protocol);
  } catch {
    return false;
  }
}
