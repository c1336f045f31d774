import type { ComponentType } from 'react';
import type { Avatar_UserFragment } from './avatar.generated';

/** A challenge's participants have only the display name of the profile's names. */
type AvatarUser = Omit<Avatar_UserFragment, 'profile'> & {
  profile: { displayName: string | null; picture: string | null } | null;
};

export type SocialAvatarProps = {
  /** Undefined while the post is loading. */
  user?: AvatarUser;
  /** The diameter. */
  size: number;
  loading?: boolean;
};

let AppAvatar: ComponentType<SocialAvatarProps> | undefined;

/** The app injects the component that renders avatars. */
export function setSocialAvatarComponent(component: ComponentType<SocialAvatarProps>) {
  AppAvatar = component;
}

export function Avatar(props: SocialAvatarProps) {
  if (!AppAvatar) throw new Error('App must provide a custom avatar component. See `setSocialAvatarComponent`');
  return <AppAvatar {...props} />;
}
