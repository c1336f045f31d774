export { askBeforeFollowing } from './askBeforeFollowing';
export { ContentLoading } from './ContentLoading';
export { LoadingImage } from './LoadingImage';
export { LoadingText } from './LoadingText';
export { Markdown, RestrictedMarkdown } from './Markdown';
export type { MarkdownNode, MarkdownProps, MarkdownRule, MarkdownStyles } from './markdownTypes';
export { PageLoading, PageView } from './PageView';
export { Spinner } from './Spinner';
