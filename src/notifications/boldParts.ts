const literally = (name: string) => name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Cuts the text at the given names; every second part, from the second on, is one of them. */
export function boldParts(text: string, names: readonly (string | null | undefined)[]): string[] {
  // A longer name may begin with a shorter one.
  const wanted = names.flatMap((name) => name || []).sort((a, b) => b.length - a.length);
  return wanted.length ? text.split(new RegExp(`(${wanted.map(literally).join('|')})`)) : [text];
}
