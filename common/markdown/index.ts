export { Markdown, RestrictedMarkdown } from './Markdown';
