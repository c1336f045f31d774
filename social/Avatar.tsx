import type { ComponentType } from 'react';
import type { Avatar_UserFragment } from './posts.generated';

export type SocialAvatarProps = {
  /** Nobody while a post is still loading. */
  user?: Avatar_UserFragment;
  /** The diameter. */
  size: number;
  loading?: boolean;
};

let AppAvatar: ComponentType<SocialAvatarProps> | undefined;

/** The app decides how people look. */
export function setSocialAvatarComponent(component: ComponentType<SocialAvatarProps>) {
  AppAvatar = component;
}

export function Avatar(props: SocialAvatarProps) {
  if (!AppAvatar) throw new Error('App must provide a custom avatar component. See `setSocialAvatarComponent`');
  return <AppAvatar {...props} />;
}
