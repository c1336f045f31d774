const literally = (name: string) => name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

/** Splits the text at the given names. The parts at odd indexes are the names. */
export function boldParts(text: string, names: readonly (string | null | undefined)[]): string[] {
  // Match longer names first, because one may start with a shorter one.
  const wanted = names.flatMap((name) => name || []).sort((a, b) => b.length - a.length);
  return wanted.length ? text.split(new RegExp(`(${wanted.map(literally).join('|')})`)) : [text];
}
