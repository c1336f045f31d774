export { asWrapperOf, composeHocs, getDisplayName, getHOCDisplayName, injectProps } from './hocs';
