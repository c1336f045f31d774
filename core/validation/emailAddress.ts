/**
 * Checks the form of an e-mail address and notices a domain that is close to a common one but not
 * equal to it. A suspicion needs a well-formed address first; its domain is then compared with
 * each common domain by edit distance.
 */
const atom = '[A-Za-z0-9_+-]+';
const label = '[A-Za-z0-9-]+';
/**
 * Dots may only separate non-empty atoms, so a leading or doubled dot fails. The last label needs
 * at least two letters.
 */
const emailAddress = new RegExp(`^${atom}(?:\\.${atom})*@(?:${label}\\.)+[A-Za-z]{2,}$`);

export const isEmailAddress = (text: string) => emailAddress.test(text);

const commonMailDomains = [
  'gmail.com',
  'yahoo.com',
  'hotmail.com',
  'outlook.com',
  'icloud.com',
  'aol.com',
  'live.com',
  'msn.com',
  'comcast.net',
  'yahoo.co.uk',
  'yahoo.fr',
];

/** Whether the domain is within two edits of a common e-mail domain. */
export function looksMistyped(address: string) {
  if (!isEmailAddress(address)) return false;
  // A well-formed address has exactly one @, so the first one marks the start of the domain.
  const domain = address.slice(address.indexOf('@') + 1);
  return (
    !commonMailDomains.includes(domain) && commonMailDomains.some((common) => levenshteinDistance(common, domain) <= 2)
  );
}

/** The minimum number of insertions, deletions and substitutions that turn one string into the other. */
export function levenshteinDistance(from: string, to: string) {
  // Only one row of the distance table is kept. Entry n is the cost of turning the characters read
  // so far into the first n of `to`; before any are read, that takes n insertions.
  let distances = Array.from({ length: to.length + 1 }, (_, column) => column);
  for (const [row, character] of [...from].entries()) {
    const next = [row + 1];
    for (const [column, other] of [...to].entries()) {
      const replaced = at(distances, column) + (character === other ? 0 : 1);
      next.push(Math.min(at(distances, column + 1) + 1, at(next, column) + 1, replaced));
    }
    distances = next;
  }
  return at(distances, to.length);
}

const at = (distances: number[], index: number) => distances[index] ?? Number.POSITIVE_INFINITY;
