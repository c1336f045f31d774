/** Returns undefined for an invalid URL, and for one without an origin, such as "about:blank". */
export function originOf(url: string): string | undefined {
  try {
    const { origin } = new URL(url);
    return origin === 'null' ? undefined : origin;
  } catch {
    return undefined;
  }
}

/** Guards a script so that it runs only on this origin: the page may have navigated elsewhere by then. */
export const inOrigin = (origin: string | undefined, script: string) =>
  `if (window.location.origin === ${JSON.stringify(origin ?? '')}) {\n${script}\n}\ntrue;`;
