export { ContentLoading } from './ContentLoading';
export { LoadingImage } from './LoadingImage';
export { LoadingText } from './LoadingText';
export { Markdown, RestrictedMarkdown } from './Markdown';
export { PageLoading, PageView } from './PageView';
export { Spinner } from './Spinner';
