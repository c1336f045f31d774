export const restart = async () => window.location.reload();

/** A new build removes the old one's files, so a page that was opened before it can't load any more code. */
export async function restartIfOutdated() {
  const entry = document.querySelector<HTMLScriptElement>('script[src*="/entry-"]');
  if (!entry) return;
  // If the request fails, the build is assumed to be current.
  const response = await fetch(entry.src, { method: 'HEAD', cache: 'no-store' }).catch(() => undefined);
  if (response?.status === 404) await restart();
}
