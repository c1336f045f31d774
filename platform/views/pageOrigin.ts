/** Nothing for a text that is no address, and for pages without a site, such as "about:blank". */
export function originOf(address: string): string | undefined {
  try {
    const { origin } = new URL(address);
    return origin === 'null' ? undefined : origin;
  } catch {
    return undefined;
  }
}

/** The script, for the pages of one site: a page may have led elsewhere when it runs. */
export const inOrigin = (origin: string | undefined, script: string) =>
  `if (window.location.origin === ${JSON.stringify(origin ?? '')}) {\n${script}\n}\ntrue;`;
