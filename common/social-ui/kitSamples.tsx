/*
 * Supplies the people, pictures, posts and callbacks that the kit's pages pass to the social
 * components. The addresses are all built on the configured API origin, and the larger samples are
 * composed from the smaller ones, so a change to the post or its reactions shows on each page that
 * uses them.
 */
import { Text } from 'react-native';
import { ContentLoading } from '@/common/loading/ContentLoading';
import { restApiClient } from '@/core/rest';
import { nativeConfiguration } from '@/platform/device/nativeConfiguration';
import type { AttachmentV2, AuthSource } from './attachments/attachmentTypes';
import { animatedEmojiLib } from './emoji/animatedEmojis';
import { SimpleAvatar } from './post/SimpleAvatar';

/** Sample data for the kit's pages. The images come from the stand-in server. */
const { apiOrigin } = nativeConfiguration;
/**
 * The time is taken when the function is called. The post below calls it once as the module loads,
 * so its age grows from 130 minutes.
 */
export const minutesAgo = (count: number) => new Date(Date.now() - 60_000 * count).toISOString();

export const nothing = () => {};

export const scene = `${apiOrigin}/pictures/scenes/lake`;
export const portraitOf = (name: string) => `${apiOrigin}/pictures/people/${name}`;
export const film = { source: { uri: `${apiOrigin}/videos/walk.mp4` }, still: { uri: `${apiOrigin}/videos/walk.jpg` } };

/**
 * Adds the REST client's headers for this very address. Without an address there is no source.
 */
export const authSource: AuthSource = (url) =>
  url ? { uri: url, headers: restApiClient.getComponentHeaders(url) } : undefined;

/**
 * Shows the markup as it is, without parsing it.
 */
export const Markdown = ({ markdown }: { markdown: string }) => <Text>{markdown}</Text>;

export const LoadingSkeleton = ({ children }: { children: React.ReactElement }) => (
  <ContentLoading style={{ borderRadius: 12 }}>{children}</ContentLoading>
);

export const avatarOf = (name: string) => <SimpleAvatar picture={portraitOf(name)} size={44} />;

export const attachment: AttachmentV2 = { id: 'a', type: 'IMAGE', status: 'READY', url: scene, fileName: 'lake.jpg' };

/**
 * Covers a reaction of the user's own, one by others, a total of zero, and an image reaction with
 * a count of four digits.
 */
export const reactionTotals = [
  { type: '🎉', count: 12, userHasReacted: true },
  { type: '❤️', count: 3, userHasReacted: false },
  { type: '👍', count: 0, userHasReacted: false },
  { type: 'partyparrot', url: animatedEmojiLib.partyparrot.lib.urlDev, count: 1204, userHasReacted: false },
];

export const post = {
  id: 'post',
  createdAt: minutesAgo(130),
  message: 'Day 12 of walking before breakfast. The lake was like glass this morning.',
  replyCount: 12,
  reactionTotals,
  author: { profile: { displayName: 'Maya Lind', picture: portraitOf('maya') } },
};

export const jonas = { profile: { displayName: 'Jonas', picture: portraitOf('jonas') } };
