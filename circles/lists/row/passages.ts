/** The server marks the words that match a search with these tags. */
const emphasisTag = /<\/?em>/g;

/** Adds dots where the passage doesn't reach the start or the end of the description. */
export function addLeadingAndTrailingEllipses(passage: string, description: string) {
  const plain = passage.replace(emphasisTag, '');
  const leading = description.startsWith(plain.slice(0, 5)) ? '' : '...';
  const dots = plain.endsWith('.') ? '..' : '...';
  const trailing = description.endsWith(plain.slice(-5)) ? '' : dots;
  return leading + passage + trailing;
}

/** The pieces at odd indexes are the emphasized ones. */
export const splitDescriptionStringOnEmphasis = (text: string) => text.split(emphasisTag);
