/** Returns undefined instead of throwing for an invalid URL, such as "https://%" in a post. */
export function parseUrl(url: string): URL | undefined {
  try {
    return new URL(url);
  } catch {
    return undefined;
  }
}

export const isWebUrl = (url: string) => /^https?:$/.test(parseUrl(url)?.protocol ?? '');

export function isOnHostOf(url: string | null | undefined, base: string): boolean {
  const host = url && parseUrl(url)?.host;
  return Boolean(host) && host === parseUrl(base)?.host;
}
