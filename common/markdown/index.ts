export { Markdown, RestrictedMarkdown } from './Markdown';
export { containsLink } from './markdownTree';
