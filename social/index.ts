export { default as Avatar, type SocialAvatarProps, setSocialAvatarComponent } from './Avatar';
export { authSource } from './authSource';
export * from './routes';
export { SocialBanner } from './SocialBanner';
