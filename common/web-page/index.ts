export { PageLoading, PageView } from './PageView';
