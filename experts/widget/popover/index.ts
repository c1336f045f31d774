export { AnimatedDrawer } from './AnimatedDrawer';
export { ExpertBioPopover } from './ExpertBioPopover';
export { ReviewsList } from './ReviewsList';
export { TalkButtons } from './TalkButtons';
