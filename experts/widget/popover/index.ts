export { AnimatedDrawer } from './AnimatedDrawer';
export { displayMinutes } from './displayMinutes';
export { ExpertBioPopover } from './ExpertBioPopover';
export { ListItem } from './ListItem';
export { OutlinedButton } from './OutlinedButton';
export { ReviewsList } from './ReviewsList';
export { TalkButtons } from './TalkButtons';
