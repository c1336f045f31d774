export { HomeTileCard } from './HomeTileCard';
export { homeTileStyles } from './homeTileStyles';
export { ShadowCard } from './ShadowCard';
