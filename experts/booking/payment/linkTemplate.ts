/** One URL for every link, or one for each name. */
export type LinkTarget = string | Record<string, string>;

type Run = { text: string; href?: string };

const span = /\{\{([^{}/]+)\}\}(.*?)\{\{\/\1\}\}/gs;

/**
 * Splits a text such as "Read our {{terms}}terms{{/terms}}." into plain texts and links. A marker without its
 * counterpart stays in the text, and a name without a URL makes no link.
 */
export function runsOf(template: string, target: LinkTarget): Run[] {
  const runs: Run[] = [];
  let end = 0;
  for (const match of template.matchAll(span)) {
    const [whole, name = '', text = ''] = match;
    const href = typeof target === 'string' ? target : Object.hasOwn(target, name) ? target[name] : undefined;
    runs.push({ text: template.slice(end, match.index) }, { text, href });
    end = match.index + whole.length;
  }
  runs.push({ text: template.slice(end) });
  return runs.filter(({ text }) => text);
}
