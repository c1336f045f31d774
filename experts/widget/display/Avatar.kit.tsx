/*
 * Sample avatars: one online with a name, one that falls back to the placeholder, and a stack of
 * three.
 */
import { APIConfig } from '@/core/config';
import { Avatar, AvatarStack } from './Avatar';

const pictures = ['omar-sayegh', 'grace-halloran', 'ida-mortensen'].map(
  (name) => `${APIConfig.appsBaseUrl}/pictures/people/${name}`,
);

export default {
  online: <Avatar src={pictures[0]} size={65} available nameLabel="Omar Sayegh" />,
  'without a picture': <Avatar size={65} />,
  stack: <AvatarStack src={pictures} size={48} />,
};
