export { ActivityIndicatorView } from './ActivityIndicatorView';
export { ContentLoading } from './ContentLoading';
export { LoadingFastImage } from './LoadingFastImage';
export { LoadingImage } from './LoadingImage';
export { LoadingText } from './LoadingText';
export { Spinner } from './Spinner';
