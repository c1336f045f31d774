import type { ComponentType } from 'react';
import type { Avatar_UserFragment } from './avatar.generated';

/** The queries for a circle's owner and a challenge's participants select fewer fields than the fragment. */
type AvatarUser = Partial<Omit<Avatar_UserFragment, 'profile'>> & {
  userId: string;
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
