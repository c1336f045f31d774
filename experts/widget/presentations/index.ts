export { Basic } from './Basic';
export { ExpertCard } from './ExpertCard';
export { Floating } from './Floating';
export { FreeCallText, useFreeCallStyles } from './FreeCallText';
export { MobileBar } from './MobileBar';
export {
  getWidgetButtonText,
  type PresentationOptions,
  type PresentationProps,
  type RenderProps,
} from './presentationProps';
export { Skeleton } from './Skeleton';
export { Transparent } from './Transparent';
