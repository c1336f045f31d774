/** Returns undefined instead of throwing for an invalid URL, such as "https://%" in a post. */
export function parseAddress(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

export const isWebAddress = (address: string) => /^https?:$/.test(parseAddress(address)?.protocol ?? '');

export function isOnHostOf(address: string | null | undefined, base: string): boolean {
  const host = address && parseAddress(address)?.host;
  return Boolean(host) && host === parseAddress(base)?.host;
}
