const protocols = ['http:', 'https:', 'mailto:', 'tel:'];

/** Accepts only absolute web, mail and telephone URLs: no scripts, files or relative paths into the app. */
export function isOpenable(address: string) {
  try {
    return protocols.includes(new URL(address).protocol);
  } catch {
    return false;
  }
}
