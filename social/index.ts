export { Avatar, type SocialAvatarProps, setSocialAvatarComponent } from './Avatar';
export { authSource } from './authSource';
export { DocumentView } from './DocumentView';
export * from './routes';
export { SocialBanner } from './SocialBanner';
