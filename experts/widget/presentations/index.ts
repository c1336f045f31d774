export { Basic } from './Basic';
export { ExpertCard } from './ExpertCard';
export { Floating } from './Floating';
export { MobileBar } from './MobileBar';
export type { PresentationOptions, PresentationProps } from './presentationProps';
export { Transparent } from './Transparent';
