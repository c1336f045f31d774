/*
 * Renders one text twice, in full and as in posts, to compare them. Its heading, quote, rule and
 * indented block are kinds that posts don't have.
 */
import { Markdown, RestrictedMarkdown } from './Markdown';

const text = `# Your rights as somebody who takes part

You can **leave** at *any* time. Read [the terms](https://example.org).

1. Ask us
2. Wait for \`30\` days

> Nothing is lost.

---

    indented

| Day | Glasses |
| --- | --- |
| Monday | 3 |
`;

const follow = () => {};

export default {
  whole: <Markdown onLinkPress={follow}>{text}</Markdown>,
  'as in posts': <RestrictedMarkdown onLinkPress={follow}>{text}</RestrictedMarkdown>,
};
