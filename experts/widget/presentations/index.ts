export { Basic } from './Basic';
export { ExpertCard } from './ExpertCard';
export { Floating } from './Floating';
export { MobileBar } from './MobileBar';
export {
  getWidgetButtonText,
  type PresentationOptions,
  type PresentationProps,
  type RenderProps,
} from './presentationProps';
export { Transparent } from './Transparent';
