export { AnimatedDrawer } from './AnimatedDrawer';
export { ExpertBioPopover } from './ExpertBioPopover';
export { TalkButtons } from './TalkButtons';
